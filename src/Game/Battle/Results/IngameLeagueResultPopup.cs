using Game.Services.Texts;
using Game.Ui;
using QvApiModels.Hero;
using QvApiModels.League;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Results;

/// <summary>After a match of the league. A win is a star, and three of them lead up. In the master league it takes one more to be champion.</summary>
public sealed class IngameLeagueResultPopup : MatchResultPopup
{
    private const int MAX_STAR_COUNT = 3;

    [Bind] private Image _imgLeagueIcon;
    [Bind] private Text _txtLeagueName;
    [Bind] private Text _txtChallenge;
    [Bind] private GameObject[] _goPlaces;
    [Bind] private GameObject[] _goWinFxs;
    [Bind] private Button _btnNext;

    private int _stars;

    /// <param name="done">What the key does.</param>
    public void UpdateView(bool isWin, IReadOnlyList<HeroInventoryUnitWithCostume> heroes, Action done)
    {
        Show(isWin, heroes);
        if (isWin) Title.SetPerfectWinTitle();
        else Title.SetLoseTitle();
        var lobby = DataManager.League.GetLeagueLobby();
        var user = lobby?.LeagueUser;
        var league = user?.LeagueType ?? default;
        _imgLeagueIcon.Sprite = AtlasService.GetLeagueRankMark(league);
        _txtLeagueName.Value = LeagueUIUtil.GetLeagueName(league);
        _txtChallenge.Value = LocalText.GetStringFormat(
            "League_Btn_Challenge_RemainCount2", Math.Max((user?.RemainChallengeCount ?? 0) - 1, 0), lobby?.FreeChallengeAmount ?? 0);
        int places = league == LeagueType.MASTER && lobby!.ChampionWinCount > 0 ? lobby.ChampionWinCount : MAX_STAR_COUNT;
        _stars = Math.Min((user?.WinCount ?? 0) + (isWin ? 1 : 0), places);
        for (int i = 0; i < _goPlaces.Length; i++)
        {
            _goPlaces[i].SetActive(i < places);
            _goWinFxs[i].SetActive(i < _stars);
        }

        _btnNext.SetClick(done);
    }

    protected override void Leave() => _btnNext.Click();

    [Bind] private void Star1Sound() => Land(1);

    [Bind] private void Star2Sound() => Land(2);

    [Bind] private void Star3Sound() => Land(3);

    [Bind] private void Star4Sound() => Land(4);

    private void Land(int star)
    {
        if (star <= _stars) Play("Ingame_Result_Get_Star");
    }
}
