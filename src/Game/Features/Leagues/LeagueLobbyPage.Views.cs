using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvApiModels.League;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <content>A league, the master league with its series, and the rest between two seasons.</content>
public sealed partial class LeagueLobbyPage
{
    [Bind] private GameObject _goNormal;
    [Bind] private Image _imgLeagueRank;
    [Bind] private LeagueRibbon _leagueRank;
    [Bind] private Image _imgScore;
    [Bind] private Text _txtNextLeagueGuide;
    [Bind] private Button _btnRewardBox;
    [Bind] private Image _imgRewardBox;

    [Bind] private GameObject _goMaster;
    [Bind] private ListView _lsMatchLoop;
    [Bind] private Image _imgMasterWinCount;
    [Bind] private Text _txtMasterChampionGuide;
    [Bind] private Button _btnMasterRewardBox;
    [Bind] private GameObject _goMasterChapionship;

    [Bind] private GameObject _goRestPeriod;
    [Bind] private Text _txtPeriodLeagueResult;
    [Bind] private Text _txtPeriodChampionCounts;

    /// <summary>In each view, until the next thing that happens by itself.</summary>
    [Bind] private Countdown[] _times = [];
    [Bind] private Countdown _midnight;
    [Bind] private Text[] _txtRestTimeTitles = [];

    /// <summary>Shows the last answer.</summary>
    public void UpdateView()
    {
        if (_content == null || _content.LeagueLobby is not { LeagueUser: { } user, Season: { } season } lobby) return;
        bool isMaster = user.LeagueType == LeagueType.MASTER, isRest = season.IsSeasonRestPeriod;
        _imgBG.Sprite = LeagueWarPanel.LandOf(user.LeagueType);
        _imgRewardInfo.Sprite = AtlasService.GetLeagueBox(user.LeagueType);
        _goRestPeriod.SetActive(isRest);
        _goMaster.SetActive(!isRest && isMaster);
        _goNormal.SetActive(!isRest && !isMaster);
        _goTroop.SetActive(!isRest);
        ShowKeys(lobby, user, isRest);
        if (isRest) ShowPeriod(user);
        else if (isMaster) ShowMaster(lobby, user);
        else ShowNormal(lobby, user, season);
        if (!isRest) UpdateDeck();
    }

    private void ShowKeys(LeagueLobby lobby, LeagueUser user, bool isRest)
    {
        bool isReady = _content!.IsReadyForBattle, isDone = user.IsChampion || user.HasPromotioned;
        _btnRestPeriod.GameObject.SetActive(isRest);
        _btnStartBattle.GameObject.SetActive(isReady);
        _btnCompletePromote.GameObject.SetActive(!isRest && !isReady && isDone);
        _btnCannotStartBattle.GameObject.SetActive(!isRest && !isReady && !isDone);
        _btnCompletePromote.Text = LocalText.GetString(user.IsChampion ? "Event_League_Tier_5" : "Arena_Complete");
        foreach (var text in _txtCostCounts) text.Value = LocalText.GetStringFormat("League_Btn_Challenge_RemainCount", user.RemainChallengeCount, lobby.FreeChallengeAmount);
    }

    private void ShowPeriod(LeagueUser user)
    {
        _txtPeriodLeagueResult.Value = $"{LeagueUIUtil.GetLeagueName(user.LeagueType)} {LocalText.GetStringFormat("League_War_WinCount2", user.WinCount)}";
        _txtPeriodChampionCounts.Value = LocalText.GetStringFormat("League_Lobby_RestPeriod_WinCount", user.ChampionCount);
        ShowTime(DataManager.League.GetRestTimeOfEndRest(), "League_Lobby_Remaining_Time_LeagueStart");
    }

    private void ShowMaster(LeagueLobby lobby, LeagueUser user)
    {
        var opponents = lobby.Opponents ?? [];
        _lsMatchLoop.Init<LeagueLobbyMatchListItem>(opponents.Count, (row, i) =>
        {
            row.UpdateView(new LeagueLobbyMatchListItem.LeagueLobbyMatchListItemData(opponents[i], i, opponents[i].Id == _content!.CurrMatchingId));
            row.ClickEvent = OnClick_Opponent;
        });
        _lsMatchLoop.Refill();
        _imgMasterWinCount.Sprite = AtlasService.GetLeagueScoreImage(user.WinCount);
        _btnMasterRewardBox.GameObject.SetActive(!user.IsChampion);
        _goMasterChapionship.SetActive(user.IsChampion);
        _txtMasterChampionGuide.Value = LocalText.GetString(user.IsChampion ? "League_Champion_Title" : "League_Lobby_Require_Victory_Text");
        ShowTime(DataManager.League.GetEndTimeOfCurrLeague(), "League_Lobby_Remaining_Time_2");
    }

    private void ShowNormal(LeagueLobby lobby, LeagueUser user, Season season)
    {
        string next = LeagueUIUtil.GetLeagueName(user.LeagueType + 1), day = season.IsLastLeagueInSeason ? "_LastDay" : "";
        _imgLeagueRank.Sprite = AtlasService.GetLeagueRankMark(user.LeagueType);
        _leagueRank.UpdateView(user.LeagueType);
        _imgScore.Sprite = AtlasService.GetLeagueScoreImage(user.WinCount);
        _imgRewardBox.Sprite = user.HasPromotioned ? AtlasService.GetLeagueOpenedBox(user.LeagueType) : AtlasService.GetLeagueBox(user.LeagueType);
        _txtNextLeagueGuide.Value = user.HasPromotioned
            ? LocalText.GetStringFormat("League_Promotion_Title" + day, next)
            : LocalText.GetStringFormat("League_Lobby_Require_Win_Text" + day, lobby.PromotionWinCount - user.WinCount, next);
        if (season.IsLastLeagueInSeason) ShowTime(DataManager.League.GetEndTimeOfCurrLeague(), "League_Lobby_Remaining_Time_2");
        else ShowTime(DataManager.League.GetRestTimeOfNextLeague(), "League_Lobby_Remaining_Time_1");
    }

    private void ShowTime(TimeSpan left, string title)
    {
        foreach (var text in _txtRestTimeTitles) text.Value = LocalText.GetString(title);
        var time = Array.Find(_times, static one => one.GameObject.ActiveInHierarchy);
        if (!IsOpened || time == null) return;
        long end = Countdown.After(left);
        Count(time, end, _content!.ReJoin);
        CountDay(_midnight, end, _content.ReJoin);
    }

    private static void OnClick_Opponent(ListItem.ListItemData data)
    {
        if (data is LeagueLobbyMatchListItem.LeagueLobbyMatchListItemData { IsBot: false } row) DataManager.User.OnOtherUserInfoPopup(row.UserId, null);
    }
}
