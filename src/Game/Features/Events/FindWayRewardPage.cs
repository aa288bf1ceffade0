/*
 * Fills two pages of rewards from the event's table row and the player's lobby data. Init writes
 * both at once: the play and total rewards, the list of prizes by rank, and the player's own prize
 * below it. SwitchPage then just changes which page is visible, so nothing is loaded when the
 * player changes tabs.
 */
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using QvApiModels.Mission.MiniGame;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Events;

/// <summary>What there is to win: for every game and for all together, and for one's place at the end.</summary>
public sealed class FindWayRewardPage : ContentViewBase
{
    [Bind] private GameObject[] _goPages = [];
    [Bind] private ToggleGroup _tabs;
    [Bind] private Text _txtPlayReward;
    [Bind] private Text _txtTotalReward;
    [Bind] private Image _imgTotalReward;
    [Bind] private RewardCells _playRewards;
    [Bind] private RewardCells _totalRewards;
    [Bind] private ListView _loopScroll;
    [Bind] private FindWayRankRewardListItem _myReward;
    [Bind] private GameObject _myNoneReward;

    public void Init(EventMiniGameFindWayData metaData, MiniGameLobbyResponse lobby)
    {
        _txtPlayReward.Value = LocalText.GetStringFormat("Event_Mini_Game_Play_Reward_Notice", UIUtils.ToMonetary(metaData.PointPerPlayReward), metaData.MaxPlayRewardCount);
        _txtTotalReward.Value = LocalText.GetString(metaData.StrTotalPointReward);
        _imgTotalReward.Sprite = AtlasService.GetEvent(metaData.TotalPointRewardImg);
        _playRewards.Show(UIUtils.GetRewardItemDatas(metaData.PlayRewardId));
        // A group without data gives reward id 0 instead of stopping the rest of the page.
        _totalRewards.Show(UIUtils.GetRewardItemDatas(MetaTableManager.EventMiniGamePointRewardRepository.GetGroupData(metaData.PointRewardGroupId)?.RewardId ?? 0));
        var prizes = MetaTableManager.EventMiniGameRankingRewardRepository;
        var rows = prizes.GetDatas(metaData.RankingRewardGroupId);
        _loopScroll.Init<FindWayRankRewardListItem>(rows.Count, (row, index) => row.UpdateView(new FindWayRankRewardListItem.ItemData(rows[index], false, index)));
        _loopScroll.Refill();
        // The prize is found by both the place and the number of players. Null means that there is
        // none for this place, and then _myNoneReward is shown.
        var mine = prizes.GetData(metaData.RankingRewardGroupId, lobby.RankOrder, lobby.TotalUser);
        _myNoneReward.SetActive(mine == null);
        _myReward.UpdateView(mine == null ? null : new FindWayRankRewardListItem.ItemData(mine, true, 0));
    }

    /// <param name="index">0 for what games bring, 1 for the places.</param>
    [Bind]
    public void SwitchPage(int index)
    {
        _tabs.SelectQuietly(index);
        // The order of _goPages must match that of the tabs, because one index serves both. An
        // index outside the array hides every page.
        for (int i = 0; i < _goPages.Length; i++) _goPages[i].SetActive(i == index);
    }
}
