using LocalServer.Guild;
using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.ChallengeTower;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;

namespace LocalServer.Tower;

/// <summary>The tower's ranking, and the two rewards that a season brings: for the place in it, and for somebody's reaching the top.</summary>
internal sealed class TowerRankingFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(ChallengeTowerApi.GetRanks, Ranks);
        routes.Map(ChallengeTowerApi.ReceiveSeasonRankReward, RewardSeason);
        routes.Map(ChallengeTowerApi.ReceiveConquerReward, RewardConquest).Needs(ContentsType.ChallengeTower);
    }

    private static RankResponse Ranks(Call call)
    {
        Ranking ranking = new TowerSeason(call, TowerFeature.Climb(call.Player).Season).Rank();
        (int order, float percentile) = PlaceIn(ranking, call.Player);
        return new RankResponse
        {
            Ranks = [.. ranking.Top().Select(entry => RowOf(call.People.Get(entry.UserId), Lodges.OfUser(call, entry.UserId), entry.Order, entry.Score))],
            MyRanking = order,
            MyPercentileRank = percentile,
        };
    }

    private static Rank RowOf(Person person, Lodge? guild, int order, long score) => new()
    {
        UserId = person.UserId,
        Order = order,
        Score = score,
        Nickname = person.Nickname,
        Level = person.Level,
        ProfileMetaId = person.Account.ThumbnailId,
        FrameMetaId = person.Account.FrameId,
        FlagMetaId = person.Account.FlagId,
        TitleMetaId = person.Account.TitleId,
        GuildId = guild?.Id ?? 0,
        GuildName = guild?.Name ?? "",
        GuildMarkId = guild?.MarkId ?? 0,
    };

    private static SeasonRankRewardResponse RewardSeason(Call call, SeasonRankRewardRequest request)
    {
        TowerState state = TowerFeature.Climb(call.Player);
        Refusal.If(state.UnpaidSeasons.Count == 0, QvErrorCode.ECC_CHALLENGE_TOWER_SEASON_RANK_REWARD_NOT_FOUND);
        var season = new TowerSeason(call, state.UnpaidSeasons[0]);
        state.UnpaidSeasons.RemoveAt(0);
        bool hasPresent = state.SeasonsWithoutPresent.Remove(season.Number) && season.Conqueror() != null;
        (int order, float percentile) = PlaceIn(season.Rank(), call.Player);
        int rewardId = call.Tables.TowerRankingRewardRepository.GetDatas().FirstOrDefault(band =>
        {
            float value = band.ValueConfigType == ValueConfigType.Constant ? order : percentile;
            return value > band.MinRankingValue && value <= band.MaxRankingValue;
        })?.RewardId ?? 0;
        List<Goods> goods = Goods.OfReward(call.Tables, rewardId);
        if (hasPresent) goods.AddRange(Goods.OfReward(call.Tables, call.Tables.ConstantRepository.GetInt(ConstantKeys.TowerConquerRewardId)));
        return new SeasonRankRewardResponse
        {
            TransactionId = request.TransactionId,
            MyRanking = order,
            MyPercentileRank = percentile,
            Acquires = call.Player.Grant(TransactionReason.ChallengeTowerSeasonRankReward, goods).All,
        };
    }

    private static ConquerRewardResponse RewardConquest(Call call, ConquerRewardRequest request)
    {
        TowerState state = TowerFeature.Climb(call.Player);
        Refusal.If(new TowerSeason(call, state.Season).Conqueror() == null, QvErrorCode.ECC_CHALLENGE_TOWER_CONQUER_NOT_FOUND);
        Refusal.If(state.IsConquestRewarded, QvErrorCode.ECC_CHALLENGE_TOWER_CONQUER_REWARD_ALREADY_RECEIVED);
        state.IsConquestRewarded = true;
        int rewardId = call.Tables.ConstantRepository.GetInt(ConstantKeys.TowerConquerRewardId);
        return new ConquerRewardResponse
        {
            TransactionId = request.TransactionId,
            Acquires = call.Player.GrantReward(TransactionReason.ChallengeTowerConquerReward, rewardId).All,
        };
    }

    /// <summary>Both are 0 for a player without a score.</summary>
    private static (int Order, float Percentile) PlaceIn(Ranking ranking, Player player)
    {
        int order = ranking.OrderOf(player.Id);
        return (order, order == 0 ? 0 : 100f * order / ranking.Count);
    }
}
