using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Advent;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>The advent's ranking and the rewards for the season's points. Those for the rank come by mail.</summary>
internal sealed class AdventRankFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HelperApi.GetRank, Ranks).Needs(ContentsType.Advent);
        routes.Map(HelperApi.GetEndRank, FinalRanks).Needs(ContentsType.Advent);
        routes.Map(HelperApi.GetDetail, Detail).Needs(ContentsType.Advent);
        routes.Map(HelperApi.GetSeasonReward, ClaimOne).Needs(ContentsType.Advent);
        routes.Map(HelperApi.GetSeasonRewards, ClaimAll).Needs(ContentsType.Advent);
    }

    private static AdventRankResponse Ranks(Call call, AdventRankRequest request)
    {
        Parade parade = Parade.Named(call, request.AdventLobbyId);
        var standings = new AdventStandings(call, parade.Season);
        call.Player.Did(QuestObject.AdventRankingCheck);
        return new AdventRankResponse
        {
            UserRank = standings.RowOf(Population.Of(call.Player)),
            RankerList = standings.Top(),
            TotalUser = standings.Count,
            EndAt = parade.Season.Battles.End,
            SeasonPoint = parade.Score?.SeasonPoints ?? 0,
            RewardDataIds = [.. parade.Progress.ClaimedPointRewards],
        };
    }

    private static AdventEndRankResponse FinalRanks(Call call, AdventEndRankRequest request)
    {
        AdventSeason season = Parade.Named(call, request.AdventLobbyId).Season;
        Refusal.If(call.NowMs < season.Battles.End, QvErrorCode.ECA_ADVENT_SCHEDULE_NOT_FOUND, "The battles are not over yet.");
        var standings = new AdventStandings(call, season);
        return new AdventEndRankResponse
        {
            AdventLobbyId = request.AdventLobbyId,
            UserRank = standings.RowOf(Population.Of(call.Player)),
            RankerList = standings.Top(),
            TotalUser = standings.Count,
        };
    }

    private static AdventRankDetailResponse Detail(Call call, AdventRankDetailRequest request)
    {
        AdventSeason season = Parade.Named(call, request.AdventLobbyId).Season;
        Person person = call.People.Find(request.UserId) ?? throw new Refusal(QvErrorCode.ECA_ADVENT_RANK_PROFILE_NOT_FOUND);
        return new AdventRankDetailResponse { RankingDetail = new AdventStandings(call, season).DetailOf(person) };
    }

    private static AdventSeasonRewardResponse ClaimOne(Call call, AdventSeasonRewardRequest request)
    {
        Parade parade = Parade.Named(call, request.AdventLobbyId);
        AdventPointRewardData? reward = call.Tables.AdventPointRewardRepository.Get(request.AdventPointRewardId);
        Refusal.Unless(reward?.GroupNum == parade.Season.Row.RewardGroupNum, QvErrorCode.ECA_ADVENT_REWARD_META_DATA_NOT_EXIST);
        Refusal.If(parade.Progress.ClaimedPointRewards.Contains(reward.Id), QvErrorCode.ECA_ADVENT_REWARD_ALREADY_REWARDED);
        Refusal.Unless(parade.WaitingRewards.Contains(reward), QvErrorCode.ECA_ADVENT_REWARD_LACK_POINT);
        Receipt receipt = Claim(parade, [reward]);
        return receipt.Into(new AdventSeasonRewardResponse { AdventPointRewardId = reward.Id, SeasonReward = parade.WaitingRewards.Count > 0 });
    }

    private static AdventSeasonRewardsResponse ClaimAll(Call call, AdventSeasonRewardsRequest request)
    {
        Parade parade = Parade.Named(call, request.AdventLobbyId);
        List<AdventPointRewardData> waiting = parade.WaitingRewards;
        Refusal.If(waiting.Count == 0, QvErrorCode.ECA_ADVENT_REWARD_LACK_POINT);
        Receipt receipt = Claim(parade, waiting);
        return receipt.Into(new AdventSeasonRewardsResponse { AdventPointRewardIds = waiting.ConvertAll(reward => reward.Id) });
    }

    private static Receipt Claim(Parade parade, List<AdventPointRewardData> rewards)
    {
        parade.Progress.ClaimedPointRewards.AddRange(rewards.Select(reward => reward.Id));
        return parade.Player.Grant(TransactionReason.AdventSeasonReward, rewards.SelectMany(reward => Goods.OfReward(parade.Player.Call.Tables, reward.RewardId)));
    }
}
