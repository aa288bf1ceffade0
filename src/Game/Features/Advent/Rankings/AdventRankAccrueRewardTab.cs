/*
 * Lists the rewards for season points and requests one or all of them through the content. Both
 * requests are given Refresh, which draws the tab again from the content's current data.
 */
using Game.Ui.Rows;
using Game.Ui.Rows.Advents;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent.Rankings;

/// <summary>What the season's points bring, taken one by one or all at once.</summary>
public sealed class AdventRankAccrueRewardTab : AdventRankingTabBase
{
    [Bind] private Button _btnGetAll;

    protected override void UpdateView(AdventRankingContent.RankingData data)
    {
        Fill<AdventAccrueRewardListItem, AdventAccrueRewardListItem.ItemData>(data.AccrueRewardDatas, OnClick_ListItem);
        List.CenterOn(data.CurAccrueRewardIndex);
        // The look doubles as state: OnClick_GetAll reads it to decide whether to send the
        // request.
        _btnGetAll.LooksEnabled = data.IsAccrueRewardGetAll;
    }

    protected override void OnStarted() => _btnGetAll.Clicked += OnClick_GetAll;

    private void Refresh()
    {
        // The tab may be hidden or the data gone by the time this is called; then nothing is
        // drawn.
        if (GameObject.ActiveInHierarchy && _content.Data is { } data) UpdateView(data);
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        // Only a goal whose Reward is true sends a request; taps on the others do nothing.
        if (data is AdventAccrueRewardListItem.ItemData { Reward: true } goal) _content.OnReqGetSeasonRewardAsync(goal.MetaId, Refresh);
    }

    private void OnClick_GetAll()
    {
        if (_btnGetAll.LooksEnabled) _content.OnReqGetAllSeasonReward(Refresh);
    }
}
