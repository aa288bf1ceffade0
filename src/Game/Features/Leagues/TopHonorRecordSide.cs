/*
 * Draws one fighter of a battle record. TopHonorLeagueRecordListItem fills two of these per
 * battle, with opposite results.
 */
using System.Globalization;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>One of the two who fought.</summary>
public sealed class TopHonorRecordSide : ContentViewBase
{
    [Bind] private UserThumbnail _thumbnail;
    [Bind] private GameObject _goWin;
    [Bind] private GameObject _goLose;
    [Bind] private Text _txtNickname;
    [Bind] private Text _txtPower;

    public void UpdateView(int thumbnailId, int frameId, string? name, int power, bool hasWon)
    {
        _thumbnail.UpdateView(thumbnailId, frameId);
        _goWin.SetActive(hasWon);
        _goLose.SetActive(!hasWon);
        _txtNickname.Value = name ?? "";
        // The digits are grouped independently of the device's language: 1234567 reads 1,234,567.
        _txtPower.Value = power.ToString("n0", CultureInfo.InvariantCulture);
    }
}
