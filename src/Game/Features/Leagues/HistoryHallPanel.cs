using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>Who won the last time. Leads to all winners.</summary>
public sealed class HistoryHallPanel : ContentViewBase
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtSeasonName;
    [Bind] private Text _txtNickname;
    [Bind] private Text _txtGuildName;

    public void UpdateView(SelectTopHonorHistoryHall hall)
    {
        _userThumbnail.UpdateView(hall.WinnerThumbnailMetaId, hall.WinnerFrameMetaId);
        _txtSeasonName.Value = LocalText.GetStringFormat("Top_Honor_History_Season", hall.SeasonNumber);
        _txtNickname.Value = hall.WinnerNickname ?? "";
        _txtGuildName.GameObject.SetActive(hall.HasGuild);
        _txtGuildName.Value = hall.WinnerGuildName ?? "";
    }
}
