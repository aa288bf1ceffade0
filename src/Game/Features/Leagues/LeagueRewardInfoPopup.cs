using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Leagues;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvApiModels.League;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>What the leagues pay: for going up, at the season's end, for each win, and for champions.</summary>
public sealed class LeagueRewardInfoPopup : Popup
{
    [Bind] private Button _btnOk;
    [Bind] private ToggleGroup _tabs;
    [Bind] private Text _txtDescription;
    [Bind] private GameObject _goReward;
    [Bind] private ListView _loopScroll;
    [Bind] private GameObject _goTrophy;
    [Bind] private RewardListItem[] _championRewards = [];

    private List<LeagueRewardListItem.LeagueRewardListItemData> _leagues = [];
    private int _tab;

    /// <param name="rewards">By the name of a league. What has no such name is left out.</param>
    public void SetData(Reward.RewardType rewardType, Dictionary<string, List<RewardItem>>? rewards)
    {
        var own = DataManager.League.GetLeagueLobby()?.LeagueUser?.LeagueType;
        _leagues = [.. Enum.GetValues<LeagueType>().OrderDescending().Select((league, i) => new LeagueRewardListItem.LeagueRewardListItemData
        {
            Index = i,
            LeagueType = league,
            IsMine = league == own,
            RewardListItemDatas = UIUtils.GetRewardList(rewards?.GetValueOrDefault(league.ToString())),
        })];
        _tabs.SelectQuietly(_tab = (int)rewardType);
        _txtDescription.Value = LocalText.GetString(rewardType switch
        {
            Reward.RewardType.PROMOTION => "League_Cup_Reward_Promotion_Desc",
            Reward.RewardType.SEASON => "League_Cup_Reward_Season_Desc",
            Reward.RewardType.WINNER => "League_Cup_Reward_Win_Desc",
            _ => "League_Cup_Reward_Champion_Desc",
        });
        bool isChampion = rewardType == Reward.RewardType.CHAMPION;
        _goReward.SetActive(!isChampion);
        _goTrophy.SetActive(isChampion);
        if (isChampion) ShowChampion();
        else ShowLeagues();
    }

    protected override void OnStarted()
    {
        _btnOk.Clicked += Close;
        _tabs.Changed += OnSelectTab;
    }

    private void ShowLeagues()
    {
        _loopScroll.Init<LeagueRewardListItem>(_leagues.Count, (row, i) => row.UpdateView(_leagues[i]));
        _loopScroll.Refill();
    }

    /// <summary>Only the master league has champions.</summary>
    private void ShowChampion()
    {
        var rewards = _leagues[0].RewardListItemDatas;
        for (int i = 0; i < _championRewards.Length; i++) RewardCells.Show(_championRewards[i], rewards?.ElementAtOrDefault(i));
    }

    private void OnSelectTab(int tab)
    {
        // The tab is lit when its rewards are there.
        _tabs.SelectQuietly(_tab);
        if (Content is LeagueLobbyContent content && content != null && tab >= 0) content.LeagueRewardInfo((Reward.RewardType)tab);
    }
}
