/*
 * Gathers the four season rewards into Datas, lets the player collect them, and lists what each
 * place or round pays. Show builds one entry per kind and then opens the page, which draws from
 * Datas. OnRewardGet sends the request, and OnRewarded books the goods, marks the entry as taken
 * and has the page redraw. Show must run first, as OnRewardGet and OnRewardInfo do nothing for a
 * kind that is not in Datas.
 */
using Game.Data;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.League.TopHonor;
using QvMetaTable.Tables;

namespace Game.Features.Leagues;

/// <summary>All that a season of honour has brought: for the own place, the tournament, the guild, and for cheering.</summary>
public sealed class TopHonorRewardContent : ArenaContent
{
    private TopHonorRewardPage? _page;

    /// <summary>By their kind.</summary>
    public Dictionary<TopHonorReward, TopHonorRewardInfo.InfoData> Datas { get; } = [];

    public async Task OnReqRewardInfoAsync()
    {
        if (await NetworkHandler.TopHonor.GetRewardInfoAsync() is { } answer && !IsGone) await Show(answer);
    }

    public async Task Show(TopHonorRewardInfoResponse answer)
    {
        var (tables, group) = (MetaTableManager, answer.RewardGroupId);
        // Looked up only when the reward is earned. Otherwise the null turns into ids of 0 in Set.
        var league = answer.LeagueRewardAble ? tables.TopHonorLeagueRewardRepository.GetData(group, answer.LeagueRank, answer.LeagueTotalParticipation) : null;
        Set(TopHonorReward.League, answer.LeagueRewardAble, answer.LeagueRewarded, league?.Id, league?.RewardId);
        // The three tournament rewards find their row by the number of players in the round
        // reached, not by a rank.
        SetRound(
            TopHonorReward.Tournament, answer.TournamentRewardAble, answer.TournamentRewarded,
            tables.TopHonorTournamentRewardRepository.GetData(group, PlayersAt(answer.TournamentLevel)));
        SetRound(
            TopHonorReward.Guild, answer.TournamentGuildRewardAble, answer.TournamentGuildRewarded,
            tables.TopHonorTournamentGuildRewardRepository.GetData(group, PlayersAt(answer.GuildUserLevel)));
        SetRound(
            TopHonorReward.Vote, answer.TournamentVoteRewardAble, answer.TournamentVoteRewarded,
            tables.TopHonorTournamentCheerRewardRepository.GetData(group, PlayersAt(answer.VoteUserLevel)));
        await PageManager.OpenPageAsync(PageId.TopHonorReward, page =>
        {
            _page = (TopHonorRewardPage)page;
            _page.OnInitialize(this);
        });

        // Overwrites the entry of that kind, so a second Show leaves no old state behind.
        void Set(TopHonorReward type, bool isAble, bool isRewarded, int? metaId, int? rewardId) =>
            Datas[type] = new TopHonorRewardInfo.InfoData(type, group, isAble, isRewarded, metaId ?? 0, UIUtils.GetRewardItemDatas(rewardId ?? 0));

        // The row was looked up either way, so its ids are dropped here when nothing was earned,
        // and MetaId becomes 0.
        void SetRound(TopHonorReward type, bool isAble, bool isRewarded, TournamentRewardData? row) =>
            Set(type, isAble, isRewarded, isAble ? row?.Id : null, isAble ? row?.RewardId : null);
    }

    public async Task OnRewardGet(TopHonorReward type)
    {
        // CanTake is false once the reward is marked as taken, so a later tap sends nothing.
        if (Datas.TryGetValue(type, out var data) && data.CanTake)
            await NetworkHandler.TopHonor.GetRewardAsync(type, answer => OnRewarded(type, answer));
    }

    /// <summary>What every place or round is worth.</summary>
    public void OnRewardInfo(TopHonorReward type)
    {
        // Without an entry, or with a group below 1, no popup opens.
        if (!Datas.TryGetValue(type, out var data) || data.RewardGroupId < 1) return;
        var tables = MetaTableManager;
        // Vote falls to the last arm. In each list the row whose id equals MetaId is marked as the
        // player's own.
        List<TopHonorRewardInfoListItem.ItemData> rows = type switch
        {
            TopHonorReward.League => [.. tables.TopHonorLeagueRewardRepository.GetGroupDatas(data.RewardGroupId)
                .Select((row, i) => new TopHonorRewardInfoListItem.ItemData(row, row.Id == data.MetaId, i))],
            TopHonorReward.Tournament => Rounds(tables.TopHonorTournamentRewardRepository.GetGroupDatas(data.RewardGroupId)),
            TopHonorReward.Guild => Rounds(tables.TopHonorTournamentGuildRewardRepository.GetGroupDatas(data.RewardGroupId)),
            _ => Rounds(tables.TopHonorTournamentCheerRewardRepository.GetGroupDatas(data.RewardGroupId)),
        };
        PopupManager.OpenPopup(PopupId.TophonorRewardInfo, popup => ((TopHonorRewardInfoPopup)popup).SetData(type, rows));

        List<TopHonorRewardInfoListItem.ItemData> Rounds(IEnumerable<TournamentRewardData> rounds) =>
            [.. rounds.Select((row, i) => new TopHonorRewardInfoListItem.ItemData(row, row.Id == data.MetaId, i))];
    }

    /// <summary>A reward is the player's before it is shown.</summary>
    private void OnRewarded(TopHonorReward type, TopHonorRewardResponse answer)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        // Leaving here skips only the display and its flags, as the inventory is already updated.
        if (IsGone) return;
        if (answer.Acquires is { Count: > 0 } gained) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(gained), null);
        // The entry is replaced by a copy whose CanTake is false, which the redraw and the check
        // below rely on.
        Datas[type] = Datas[type] with { IsRewarded = true };
        if (_page != null) _page.UpdateView();
        // With League and Vote both open, taking League still gives true, and taking Vote after it
        // gives false.
        DataManager.TopHonor.SetSelectTopHonorRewardAble(Datas.Values.Any(static one => one.CanTake));
    }

    /// <summary>
    /// Turns a round into its number of players, such as 16 for Tournament16, by which the reward
    /// tables are searched.
    /// </summary>
    private static int PlayersAt(TournamentLevel level) => TopHonorDataManager.GetTournamentLevelNumber(level);
}
