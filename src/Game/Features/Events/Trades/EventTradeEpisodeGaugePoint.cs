using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Events.Trades;

/// <summary>A chapter of the story at its place on the gauge.</summary>
public sealed class EventTradeEpisodeGaugePoint : ContentViewBase
{
    [Bind] private GameObject _goUnlock;
    [Bind] private GameObject _goLock;
    [Bind] private Text _txtLockDesc;
    [Bind] private Text _txtPoint;

    /// <summary>Without a chapter it is hidden.</summary>
    public void UpdateView(EventEpisodeGroupData? episode, int curPoint)
    {
        GameObject.SetActive(episode != null);
        if (episode is not { EpisodeUnlockType: EpisodeUnlockType.CollectCurrency }) return;
        _goUnlock.SetActive(curPoint >= episode.EpisodeUnlockValue);
        _goLock.SetActive(curPoint < episode.EpisodeUnlockValue);
        _txtLockDesc.Value = LocalText.GetString(episode.StrUnlock);
        _txtPoint.Value = episode.EpisodeUnlockValue.ToString(CultureInfo.InvariantCulture);
    }
}
