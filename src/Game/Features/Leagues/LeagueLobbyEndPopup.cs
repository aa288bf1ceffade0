using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.League;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>The season is over. Its rewards come when this closes.</summary>
public sealed class LeagueLobbyEndPopup : Popup, IPopupFor<LeagueLobby>
{
    [Bind] private Image _imgRank;
    [Bind] private Text _txtLeague;
    [Bind] private Button _btnOk;

    public Task ShowAsync(LeagueLobby what)
    {
        UpdateView(what.SeasonRewards?.LeagueType ?? default);
        return Task.CompletedTask;
    }

    public void UpdateView(LeagueType result)
    {
        _imgRank.Sprite = AtlasService.GetLeagueRankMark(result);
        _txtLeague.Value = LeagueUIUtil.GetLeagueName(result);
    }

    protected override void OnStarted() => _btnOk.Clicked += Close;
}
