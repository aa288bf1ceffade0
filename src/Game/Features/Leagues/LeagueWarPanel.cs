using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.League;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>The way to the league: where one stands, how many wins and tries, and until when.</summary>
public sealed class LeagueWarPanel : ContentViewBase
{
    [Bind] private Image _imgLand;
    [Bind] private GameObject _goIng;
    [Bind] private GameObject _goRest;
    [Bind] private GameObject _goNumbers;
    [Bind] private GameObject _goLeagueMark;
    [Bind] private Image _imgLeagueMark;
    [Bind] private LeagueRibbon _leagueMarkName;
    [Bind] private GameObject _goNextLeagueMark;
    [Bind] private Image _imgCurLeagueMark;
    [Bind] private Text _txtCurLeagueMarkName;
    [Bind] private Image _imgNextLeagueMark;
    [Bind] private LeagueRibbon _nextLeagueMarkName;
    [Bind] private Text _txtCount;
    [Bind] private Text _txtWinCount;
    [Bind] private Countdown _time;

    /// <summary>How long it stays so.</summary>
    public Countdown Time => _time;

    public void UpdateView(LeagueSelectContent.League league)
    {
        _imgLand.Sprite = LandOf(league.LeagueType);
        _goRest.SetActive(league.IsRest);
        _goIng.SetActive(!league.IsRest);
        _goNumbers.SetActive(!league.IsRest);
        if (league.IsRest) return;
        bool isRising = league is { HasPromote: true, IsChampion: false, LeagueType: < LeagueType.MASTER };
        _goLeagueMark.SetActive(!isRising);
        _goNextLeagueMark.SetActive(isRising);
        _txtWinCount.Value = LocalText.GetStringFormat("Common_Win_Count", league.WinCount);
        _txtCount.Value = isRising ? LocalText.GetString("Arena_Complete") : league.CountText;
        if (isRising)
        {
            _imgCurLeagueMark.Sprite = AtlasService.GetLeagueRankMark(league.LeagueType);
            _txtCurLeagueMarkName.Value = LeagueUIUtil.GetLeagueName(league.LeagueType);
            _imgNextLeagueMark.Sprite = AtlasService.GetLeagueRankMark(league.LeagueType + 1);
            _nextLeagueMarkName.UpdateView(league.LeagueType + 1);
        }
        else if (league.IsChampion)
        {
            _txtCount.Value = LocalText.GetString("League_Champion_Title");
            _imgLeagueMark.Sprite = AtlasService.GetLeagueRankMark(SeasonRecordType.CHAMPION);
            _leagueMarkName.ShowChampion(LeagueUIUtil.GetLeagueName(QvMetaTable.Defines.LeagueType.Champion));
        }
        else
        {
            _imgLeagueMark.Sprite = AtlasService.GetLeagueRankMark(league.LeagueType);
            _leagueMarkName.UpdateView(league.LeagueType);
        }
    }

    /// <summary>The arena in the colours of a league.</summary>
    internal static Sprite? LandOf(LeagueType league) => UIUtils.GetBackgroundSprite("Background/League/leaguebg_" + league.LowerName());
}
