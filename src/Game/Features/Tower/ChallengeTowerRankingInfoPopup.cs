/*
 * Shows the season's ranking or the rewards for its places, one tab at a time, both read from the
 * ranking content. Opening starts on the ranking, and each change of tab refills that tab's list
 * and the player's own row below the same countdown.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Tower;

/// <summary>The best climbers of the season, and behind the second tab what their places bring.</summary>
public sealed class ChallengeTowerRankingInfoPopup : Popup<TowerRankingContent>
{
    [Bind] private Countdown _leftTime;
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject _trRanking;
    [Bind] private GameObject _trNoRank;
    [Bind] private ListView _scrollRectRanking;
    [Bind] private TowerRankingListItem _myRankingListItem;
    [Bind] private GameObject _trReward;
    [Bind] private ListView _scrollRectReward;
    [Bind] private TowerRankingRewardListItem _myRewardListItem;
    [Bind] private GameObject _trConquerComplete;
    [Bind] private Text _txtConquerName;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        // The first tab is chosen and then filled by a direct call, so a popup opened again does
        // not keep the tab used last.
        _tabs.SelectQuietly(0);
        ShowTab(0);
        // Null stands where the tower page passes its season-end step: here the countdown only
        // writes the time left.
        _leftTime.Begin(
            DataManager.ChallengeTower.SeasonEndTime, null, static left => LocalText.GetStringFormat("Tower_Remaining_Time_Head", UIUtils.GetRemainingDateString2(left)));
    }

    /// <summary>
    /// The player's own row is not made by the list, so its click is set once here; list rows get
    /// theirs whenever they are filled.
    /// </summary>
    protected override void OnStarted() => _myRankingListItem.ClickEvent = OnClickRankingListItem;

    /// <summary>
    /// Tab 0 is the ranking, any other number the rewards. Without content the panels still switch,
    /// but nothing is filled.
    /// </summary>
    [Bind]
    private void ShowTab(int tab)
    {
        _trRanking.SetActive(tab == 0);
        _trReward.SetActive(tab != 0);
        if (_content == null) return;
        if (tab == 0) ShowRanking(_content);
        else ShowRewards(_content);
    }

    private void ShowRanking(TowerRankingContent content)
    {
        _trNoRank.SetActive(content.RankingDatas.Count == 0);
        _scrollRectRanking.Init<TowerRankingListItem>(content.RankingDatas.Count, (item, index) =>
        {
            item.UpdateView(content.RankingDatas[index]);
            item.ClickEvent = OnClickRankingListItem;
        });
        _scrollRectRanking.Refill();
        _myRankingListItem.UpdateView(content.MyRankingData);
    }

    private void ShowRewards(TowerRankingContent content)
    {
        // Null means no conqueror is known: the name becomes a dash and the completion mark is
        // hidden.
        string? conqueror = DataManager.ChallengeTower.Conquer?.ConquerUserNickname;
        _txtConquerName.Value = conqueror ?? "-";
        _trConquerComplete.SetActive(conqueror != null);
        _scrollRectReward.Init<TowerRankingRewardListItem>(content.RewardDatas.Count, (item, index) => item.UpdateView(content.RewardDatas[index]));
        _scrollRectReward.Refill();
        _myRewardListItem.UpdateView(content.MyRankingRewardData);
    }

    private static void OnClickRankingListItem(ListItem.ListItemData data)
    {
        // Row data of another type, or none, fails this test and the click does nothing.
        if (data is TowerRankingListItem.RankingListItemData player) DataManager.User.OnOtherUserInfoPopup(player.UserId, null);
    }

    [Bind] private void OnClick_Conquer() => TowerRankingContent.ShowConquerRewardPopup();

    [Bind] private void OnClick_Guide() => ChallengeTowerContent.OnOpenGuide();
}
