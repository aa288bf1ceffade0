/*
 * Draws the lobby of the mini game from its table row and the server's answer, both handed over in
 * Init and kept for later redraws. Init writes the scores, the total reward and the ranking, and
 * SetBottom picks the part of the foot that fits the time. A countdown calls SetBottom again at
 * the next boundary. The two reward buttons show the reward as taken first, then wait for the
 * request. If it fails, Init runs again with the kept data and so undoes the mark.
 */
using System.Globalization;
using Game.Features.FindWay;
using Game.Services;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Rows.Events;
using Game.Ui.Widgets;
using QvApiModels.Mission.MiniGame;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Events;

/// <summary>The best players, one's own points, and one key: the game, or later the present for one's place.</summary>
public sealed class FindWayMainPage : ContentViewBase
{
    /// <summary>
    /// Place 100 is still written as a number. Place 150 among 1,100 players becomes (150 - 100) *
    /// 100 / (1,100 - 100), written as 5.00%.
    /// </summary>
    private const int LastPlaceWithNumber = 100;

    [Bind] private Countdown _period;
    [Bind] private Countdown _change;
    [Bind] private ListView _loopScroll;
    [Bind] private Text _txtHighScore;
    [Bind] private Text _txtTotalScore;
    [Bind] private Text _txtTotalMission;
    [Bind] private Image _imgTotalReward;
    [Bind] private GameObject _btnReceiveTotalReward;
    [Bind] private GameObject _imgReceivedReward;
    [Bind] private GameObject[] _goBottoms = [];
    [Bind] private GameObject _btnStartAble;
    [Bind] private GameObject _btnStartDisable;
    [Bind] private Text _txtStartCount;

    private EventMiniGameFindWayData _metaData = null!;
    private MiniGameLobbyResponse _lobby = null!;

    /// <summary>What the foot says, in the order of its parts.</summary>
    public enum BottomType
    {
        /// <summary>
        /// The order matters twice: the value is the index into _goBottoms, and SetBottom takes
        /// everything up to Restriction as the time before the points are counted.
        /// </summary>
        GamePeriod,
        Restriction,
        CanReceiveReward,
        ReceivedReward,
        NotInRank,
    }

    /// <summary>
    /// Looked up at each use and null when the group has no data, so every user has to allow for a
    /// missing prize.
    /// </summary>
    private EventMiniGamePointRewardData? PointReward => MetaTableManager.EventMiniGamePointRewardRepository.GetGroupData(_metaData.PointRewardGroupId);

    /// <summary>
    /// Also serves as the way back after a failed request, so it must set everything that the
    /// buttons change in advance.
    /// </summary>
    public void Init(EventMiniGameFindWayData metaData, MiniGameLobbyResponse lobby)
    {
        (_metaData, _lobby) = (metaData, lobby);
        _txtHighScore.Value = WriteHighScore(lobby.Point, lobby.RankOrder, lobby.TotalUser);
        _txtTotalScore.Value = $"{LocalText.GetString("Common_Total_Score")}: {lobby.AccumulatePoint.ToString("N0", CultureInfo.InvariantCulture)}";
        _txtTotalMission.Value = LocalText.GetString(metaData.StrTotalPointReward);
        _imgTotalReward.Sprite = AtlasService.GetEvent(metaData.TotalPointRewardImg);
        bool isReceived = PointReward is { } prize && lobby.AccumulateRewards?.Contains(prize.Id) == true;
        // Without a prize the comparison with null is false, so neither the button nor the mark is
        // shown. At exactly the needed points the reward can be taken.
        SetTotalRewardUI(isReceived, !isReceived && lobby.AccumulatePoint >= PointReward?.AccumulatePoint);
        SetBottom();
        var ranks = lobby.TopRankList ?? [];
        _loopScroll.Init<EventFindWayRankListItem>(ranks.Count, (row, index) =>
        {
            // The row hands back the ItemData that it was given in the next statement, so the cast
            // depends on that type.
            row.ClickEvent = data => DataManager.User.OnOtherUserInfoPopup(((EventFindWayRankListItem.ItemData)data).UserId, null);
            row.UpdateView(new EventFindWayRankListItem.ItemData(ranks[index], index));
        });
        _loopScroll.Refill();
    }

    /// <summary>The place as a number, or from the first hundred on as a share of those behind them. Empty without a place.</summary>
    internal static string GetStringRank(long order, long totalUser) => order < 1 || totalUser < 1 ? ""
        : order > LastPlaceWithNumber
            ? string.Create(CultureInfo.InvariantCulture, $"{(float)(order - LastPlaceWithNumber) * 100 / Math.Max(1, totalUser - LastPlaceWithNumber):F2}%")
            : LocalText.GetStringFormat("Common_Ranking_Rank", order);

    /// <summary>Nobody starts a game shortly before the points are counted.</summary>
    /// <param name="restriction">How shortly, in milliseconds.</param>
    internal static BottomType GetBottomType(MiniGameLobbyResponse lobby, long now, long restriction) =>
        now < lobby.RewardAt - restriction ? BottomType.GamePeriod
        : now < lobby.RewardAt ? BottomType.Restriction
        : lobby.RankOrder == 0 ? BottomType.NotInRank
        : lobby.RankReward ? BottomType.ReceivedReward : BottomType.CanReceiveReward;

    private static string WriteHighScore(long highScore, long order, long totalUser)
    {
        string text = $"{LocalText.GetString("Common_Top_Score")}: {highScore.ToString("N0", CultureInfo.InvariantCulture)}";
        // GetStringRank gives an empty text for a player without a place, and then the brackets
        // are left out as well.
        return GetStringRank(order, totalUser) is { Length: > 0 } rank ? $"{text} ({rank})" : text;
    }

    private void SetTotalRewardUI(bool isReceived, bool canReceive)
    {
        _btnReceiveTotalReward.SetActive(canReceive);
        _imgReceivedReward.SetActive(isReceived);
    }

    /// <summary>Shows what can be done now, and looks again when that changes.</summary>
    private void SetBottom()
    {
        // Minutes become milliseconds to match the time stamps: 10 gives 600,000. The L makes the
        // product a long.
        long restriction = MetaTableManager.ConstantRepository.GetInt(ConstantKeys.MiniGameAdmissionRestrictionMinute) * 60_000L;
        var type = GetBottomType(_lobby, Util.GetCurrentTimeStampMilliseconds(), restriction);
        bool isOpen = type <= BottomType.Restriction;
        // Before the count this runs towards RewardAt, afterwards towards EndAt, with a text for
        // each. The choice is captured in isOpen, so the text changes when SetBottom runs again.
        _period.Begin(isOpen ? _lobby.RewardAt : _lobby.EndAt, write: left =>
            LocalText.GetStringFormat(isOpen ? "Event_Mini_Game_Duration" : "Find_Way_Prizes_Until", UIUtils.GetRemainingDateString2(left)));
        // In the game period the next change is the start of the restriction, and during the
        // restriction it is RewardAt. After that the type no longer depends on the clock, so 0 is
        // passed instead of a time.
        _change.Begin(type == BottomType.GamePeriod ? _lobby.RewardAt - restriction : isOpen ? _lobby.RewardAt : 0, SetBottom);
        SetBottomUI(type);
    }

    private void SetBottomUI(BottomType type)
    {
        for (int i = 0; i < _goBottoms.Length; i++) _goBottoms[i].SetActive(i == (int)type);
        // Held at 0, so that more clears than the daily count do not give a negative number: 3
        // allowed and 4 done is written as 0/3.
        int left = Math.Max(0, _metaData.DailyClearCount - _lobby.ClearCount);
        _btnStartAble.SetActive(left > 0);
        _btnStartDisable.SetActive(left == 0);
        _txtStartCount.Value = string.Create(CultureInfo.InvariantCulture, $"{left}/{_metaData.DailyClearCount}");
    }

    [Bind] private void OnClick_Enough() => ToastManager.ShowSystemMsgStringId("Event_Mini_Game_Toast_Daily_Clear_Over");

    [Bind] private void OnClick_Restriction() => ToastManager.ShowSystemMsgStringId("Event_Mini_Game_Event_Close");

    [Bind] private void OnClick_Received() => ToastManager.ShowSystemMsgStringId("Event_Mini_Game_Toast_Reward_Already_Received");

    /// <summary>The mark is there at once, and goes again if nothing came.</summary>
    [Bind]
    private void OnClick_RankReward()
    {
        // Changes the foot alone. _lobby still says that the reward is open, which is what lets
        // Then restore the button.
        SetBottomUI(BottomType.ReceivedReward);
        _ = Then(FindWayContent.OnReqGetRankRewardAsync(_metaData.GroupNum));
    }

    [Bind]
    private void OnClick_TotalReward()
    {
        if (PointReward is not { } prize) return;
        // Hides the button before the request is sent, so it cannot be pressed again while the
        // answer is awaited.
        SetTotalRewardUI(true, false);
        _ = Then(FindWayContent.OnReqGetAccumulateRewardAsync(prize.Id, _metaData.GroupNum));
    }

    /// <summary>
    /// Shared end of both reward requests. On success the marks set in advance stay and the badges
    /// are refreshed. On failure the page is drawn again from the kept answer, unless it has gone
    /// while waiting.
    /// </summary>
    private async Task Then(Task<bool> receiving)
    {
        if (await receiving) ContentBase.OfScene<EventContent>().RefreshBadges();
        else if (!IsGone) Init(_metaData, _lobby);
    }

    /// <summary>The costume that all points together bring, worn by its hero.</summary>
    [Bind]
    private void OnClick_RewardInfo()
    {
        // Goes from the point prize to its reward, and from RewardId1 to the costume. If one of
        // the steps finds nothing, no popup opens. A missing prize is looked up as id 0.
        if (MetaTableManager.RewardRepository.Get(PointReward?.RewardId ?? 0) is { } reward
            && MetaTableManager.UnitCostumeRepository.Get(reward.RewardId1) is { } costume)
            _ = GameService.Instance.PopupManager.OpenCostumeInfoPopup(costume, false);
    }
}
