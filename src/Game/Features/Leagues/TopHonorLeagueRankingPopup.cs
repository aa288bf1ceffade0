/*
 * Draws two lists that share one popup, ranking and rewards, from the Data its content has filled
 * beforehand. OnInitialize fills both tabs at once, starts the countdown and shows the first tab.
 * Later SetTab only switches which half is visible, so changing tabs fetches nothing.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>The players by their points, and on the second tab what the places bring. One's own place is always in sight.</summary>
public sealed class TopHonorLeagueRankingPopup : Popup<TopHonorLeagueRankingContent>
{
    [Bind] private Countdown _time;
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject _goRank;
    [Bind] private TopHonorLeagueRankingListItem _myRanking;
    [Bind] private ListView _scrollRank;
    [Bind] private UIEmptyListView _empty;
    [Bind] private GameObject _goReward;
    [Bind] private TopHonorRewardInfoListItem _myReward;
    [Bind] private ListView _scrollReward;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        // Without data the popup stays unfilled and no countdown starts.
        if (_content.Data is not { } data) return;
        _myRanking.UpdateView(data.MyRankingData);
        _scrollRank.Init<TopHonorLeagueRankingListItem>(data.RankingItemDatas.Count, (row, i) =>
        {
            row.UpdateView(data.RankingItemDatas[i]);
            row.ClickEvent = static player => DataManager.User.OnOtherUserInfoPopup(((TopHonorLeagueRankingListItem.ItemData)player).UserId, null);
        });
        _scrollRank.Refill();
        _empty.UpdateView("Rank_Un_Ranked");
        _empty.SetActive(data.RankingItemDatas.Count == 0);
        _myReward.UpdateView(data.MyRewardData);
        _scrollReward.Init<TopHonorRewardInfoListItem>(data.RewardItemDatas.Count, (row, i) => row.UpdateView(data.RewardItemDatas[i]));
        _scrollReward.Refill();
        // The first countdown gets a callback that starts the second on the same _time, and that
        // one is handed Close.
        ArenaPage.CountBattles(_time, data.EndAt, LocalText.GetString("Top_Honor_League_End_Time"), () => ArenaPage.CountLastBattles(_time, data.EndAt, Close));
        _tabs.SelectQuietly(0);
        // Called by hand, so the right half shows even if the quiet selection raises no Changed.
        SetTab(0);
    }

    public override void Close()
    {
        // Ends the countdown, whose callbacks still point at this popup.
        _time.Stop();
        base.Close();
    }

    protected override void OnStarted() => _tabs.Changed += SetTab;

    private void SetTab(int tab)
    {
        _goRank.SetActive(tab == 0);
        _goReward.SetActive(tab == 1);
    }
}
