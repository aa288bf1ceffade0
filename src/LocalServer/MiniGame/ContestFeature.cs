/*
 * Serves the mini-game's lobby and the two reward requests. Each handler gets its Contest from
 * Contest.Of, which refuses an unsuitable type or an event that is not running and brings the
 * player's state up to date. The reward handlers check every condition first, then mark the reward
 * as taken in that state and grant it. Rewards left from an ended run are not fetched here but
 * mailed by Contest.CloseEndedRun.
 */
using LocalServer.Guild;
using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Mission.MiniGame;
using EventMiniGamePointRewardData = QvMetaTable.Tables.EventMiniGamePointRewardData;

namespace LocalServer.MiniGame;

/// <summary>The mini-game's ranking, and its rewards for the place and for the sum of all scores.</summary>
internal sealed class ContestFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MissionApi.GetRank, Describe);
        routes.Map(MissionApi.GetRankReward, RewardRank);
        routes.Map(MissionApi.GetAccumulateReward, RewardTotal);
        // Opening the postbox settles an ended run, so its leftovers arrive even if the player
        // does not enter the mini-game again.
        routes.OnPostboxOpened.Add(Contest.CloseEndedRun);
    }

    private static MiniGameLobbyResponse Describe(Call call, MiniGameLobbyRequest request)
    {
        Contest contest = Contest.Of(call, request.EventType, request.GroupNum);
        ScoreSeal.Of(call).WarmUp();
        // Taken once, so that the player's place, the number of players and the top list in one
        // answer come from the same ranking.
        Ranking ranking = contest.Rank();
        return new MiniGameLobbyResponse
        {
            StartAt = contest.Period.Start,
            RewardAt = contest.RewardAt,
            EndAt = contest.Period.End,
            RankOrder = ranking.OrderOf(call.Player.Id),
            TotalUser = ranking.Count,
            ClearCount = contest.State.Plays,
            PlayRewardCount = contest.State.PlayRewards,
            Point = contest.State.Best,
            AccumulatePoint = contest.State.Total,
            TopRankList = [.. ranking.Top().Select(entry => RowOf(call.People.Get(entry.UserId), Lodges.OfUser(call, entry.UserId), entry.Order, entry.Score))],
            AccumulateRewards = [.. contest.State.PointRewardsTaken],
            RankReward = contest.State.IsRankRewardTaken,
        };
    }

    /// <summary>
    /// Without a guild the row says so, with a null name and mark 0.
    /// </summary>
    private static MiniGameRankList RowOf(Person person, Lodge? guild, int order, long score) => new()
    {
        UserId = person.UserId,
        RankOrder = order,
        Score = score,
        Level = person.Level,
        NickName = person.Nickname,
        ThumbnailMetaId = person.Account.ThumbnailId,
        FrameMetaId = person.Account.FrameId,
        FlagMetaId = person.Account.FlagId,
        HasGuild = guild != null,
        GuildName = guild?.Name,
        GuildMarkId = guild?.MarkId ?? 0,
    };

    private static MiniGameRankRewardResponse RewardRank(Call call, MiniGameRankRewardRequest request)
    {
        Contest contest = Contest.Of(call, request.EventType, request.GroupNum);
        // RewardAt itself is already in time: with 5000, a call at 4999 is refused and one at 5000
        // goes on.
        Refusal.If(call.NowMs < contest.RewardAt, QvErrorCode.ECM_MISSION_MINIGAME_NOT_REWARD_TIME);
        // A player whose best score is 0 has no claim, the same rule that HasReward and the
        // closing of an ended run follow.
        Refusal.If(contest.State.Best == 0, QvErrorCode.ECM_MISSION_MINIGAME_NOT_RANK_REGIST);
        Refusal.If(contest.State.IsRankRewardTaken, QvErrorCode.ECM_MISSION_MINIGAME_ALREADY_RANK_REWARDED);

        // The mark is what refuses a second request, and it also keeps CloseEndedRun from mailing
        // this reward later.
        contest.State.IsRankRewardTaken = true;
        Receipt receipt = call.Player.GrantReward(TransactionReason.MiniGameRankReward, contest.RankRewardId());
        return receipt.Into(new MiniGameRankRewardResponse { RankReward = true });
    }

    private static MiniGameAccumulateRewardResponse RewardTotal(Call call, MiniGameAccumulateRewardRequest request)
    {
        Contest contest = Contest.Of(call, request.EventType, request.GroupNum);
        EventMiniGamePointRewardData? prize = call.Tables.EventMiniGamePointRewardRepository.GetGroupData(contest.Rules.PointRewardGroupId);
        // The group yields one prize, and the client must name that one; any other id is refused,
        // even if it belongs to a prize elsewhere in the table.
        Refusal.If(prize == null || prize.Id != request.RewardTableId, QvErrorCode.ECM_MISSION_MINIGAME_POINT_REWARD_DATA_NOT_FOUND);
        Refusal.If(contest.State.PointRewardsTaken.Contains(prize.Id), QvErrorCode.ECM_MISSION_MINIGAME_REWARD_ALREADY_RECEIVED);
        // Reaching the points exactly is enough: a prize at 300 can be fetched with a total of
        // 300, not with 299.
        Refusal.If(contest.State.Total < prize.AccumulatePoint, QvErrorCode.ECM_MISSION_MINIGAME_REWARD_POINT_NOT_ENOUGH);

        // Taking a prize does not lower Total; the stored id alone shows that it was fetched.
        contest.State.PointRewardsTaken.Add(prize.Id);
        Receipt receipt = call.Player.GrantReward(TransactionReason.MiniGameAccumulateReward, prize.RewardId);
        // Lists all prizes taken in this run, the new one included, as a copy of the stored list.
        return receipt.Into(new MiniGameAccumulateRewardResponse { CumulativeRewards = [.. contest.State.PointRewardsTaken] });
    }
}
