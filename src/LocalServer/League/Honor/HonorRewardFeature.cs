using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;

namespace LocalServer.League.Honor;

/// <summary>The four rewards of a finished season: for the league, the tournament, the guild and the cheer.</summary>
internal sealed class HonorRewardFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetRewardInfo, Info);
        routes.Map(LeagueApi.GetReward, Claim);
        routes.OnPostboxOpened.Add(player =>
        {
            if (player.Call.Find<HonorPrizes>(player.Id) != null) PrizesOf(player);
        });
    }

    private static TopHonorRewardInfoResponse Info(Call call)
    {
        HonorPrizes prizes = PrizesOf(call.Player);
        return new TopHonorRewardInfoResponse
        {
            RewardGroupId = call.Tables.ConstantRepository.GetInt(ConstantKeys.TopHonorRewardGroupId),
            LeagueRank = prizes.LeagueRank,
            LeagueTotalParticipation = prizes.LeagueSize,
            LeagueRewardAble = IsEarned(TopHonorReward.League),
            LeagueRewarded = prizes.Claimed.Contains(TopHonorReward.League),
            TournamentLevel = prizes.OwnLevel,
            TournamentRewardAble = IsEarned(TopHonorReward.Tournament),
            TournamentRewarded = prizes.Claimed.Contains(TopHonorReward.Tournament),
            GuildUserLevel = prizes.GuildLevel,
            TournamentGuildRewardAble = IsEarned(TopHonorReward.Guild),
            TournamentGuildRewarded = prizes.Claimed.Contains(TopHonorReward.Guild),
            VoteUserLevel = prizes.VoteLevel,
            TournamentVoteRewardAble = IsEarned(TopHonorReward.Vote),
            TournamentVoteRewarded = prizes.Claimed.Contains(TopHonorReward.Vote),
        };

        bool IsEarned(TopHonorReward kind) => prizes.RewardIdOf(call.Tables, kind) != 0;
    }

    private static TopHonorRewardResponse Claim(Call call, TopHonorRewardRequest request)
    {
        TransactionReason reason = request.TopHonorReward switch
        {
            TopHonorReward.League => TransactionReason.TopHonorLeagueReward,
            TopHonorReward.Tournament => TransactionReason.TopHonorTournamentReward,
            TopHonorReward.Guild => TransactionReason.TopHonorGuildReward,
            TopHonorReward.Vote => TransactionReason.TopHonorVoteReward,
            _ => throw new Refusal(QvErrorCode.ECL_LEAGUE_TOURNAMENT_REWARD_TYPE_INVALID),
        };
        HonorPrizes prizes = PrizesOf(call.Player);
        int rewardId = prizes.RewardIdOf(call.Tables, request.TopHonorReward);
        Refusal.If(rewardId == 0, QvErrorCode.ECL_LEAGUE_TOURNAMENT_REWARD_NOT_ABLE);
        Refusal.If(prizes.Claimed.Contains(request.TopHonorReward), QvErrorCode.ECL_LEAGUE_TOURNAMENT_REWARD_ALREADY_GET);
        prizes.Claimed.Add(request.TopHonorReward);
        return new TopHonorRewardResponse { Acquires = call.Player.GrantReward(reason, rewardId).All };
    }

    private static HonorPrizes PrizesOf(Player player) => HonorPrizes.Follow(player, HonorSeason.Now(player.Call));
}
