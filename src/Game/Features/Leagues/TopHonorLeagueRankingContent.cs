/*
 * Asks the server for the league ranking, joins the answer with the reward table into one Info,
 * and opens the popup that draws it. OnReqRankingAsync fetches and Show builds. Data must be
 * filled before the popup opens, since its OnInitialize reads it and fills nothing without it.
 */
using Game.Ui.Popups;
using QvApiModels.League.TopHonor;

namespace Game.Features.Leagues;

/// <summary>Who stands where in the league of honour, and what each place brings.</summary>
public sealed class TopHonorLeagueRankingContent : ArenaContent
{
    public Info? Data { get; private set; }

    /// <param name="totalUser">How many take part: some places are a share of them.</param>
    public async Task OnReqRankingAsync(long totalUser)
    {
        // Stops when no answer came, or when this content is gone by the time it arrives.
        if (await NetworkHandler.TopHonor.TopHonorRankAsync() is { } answer && !IsGone) Show(answer, totalUser);
    }

    public void Show(TopHonorLeagueRankResponse answer, long totalUser)
    {
        var rewards = MetaTableManager.TopHonorLeagueRewardRepository;
        // A player missing from the ranking gets a blank entry, so the own row and the reward
        // lookup need no null check.
        var own = answer.UserRank ?? new TopHonorRankingList();
        Data = new Info(
            new TopHonorLeagueRankingListItem.ItemData(own, true, 0),
            [.. (answer.RankingList ?? []).Select(static (player, i) => new TopHonorLeagueRankingListItem.ItemData(player, false, i))],
            new TopHonorRewardInfoListItem.ItemData(rewards.GetData(answer.RewardGroupId, own.RankingOrder, totalUser), true, 0),
            [.. rewards.GetGroupDatas(answer.RewardGroupId).Select(static (row, i) => new TopHonorRewardInfoListItem.ItemData(row, false, i))],
            DataManager.TopHonor.SelectResponse?.TopHonor?.EndAt ?? 0);
        PopupManager.OpenPopup(PopupId.TophonorLeagueRanking, popup => popup.OnInitialize(this));
    }

    public sealed record Info(
        TopHonorLeagueRankingListItem.ItemData MyRankingData, List<TopHonorLeagueRankingListItem.ItemData> RankingItemDatas,
        TopHonorRewardInfoListItem.ItemData MyRewardData, List<TopHonorRewardInfoListItem.ItemData> RewardItemDatas, long EndAt);
}
