using QvApiModels.Endpoints;
using QvApiModels.InGameVerifier;
using QvApiModels.League.TopHonor;

namespace QvSdk.Generated;

public sealed partial class League
{
    public Task<TopHonorLeagueBattlePrepareResponse> TopHonorLeaguePrepareAsync(long opponentUserId, Deck? attackDeck, List<int>? heroMetaIds) =>
        client.SendAsync(LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = opponentUserId, AttackDeck = attackDeck, HeroMetaIds = heroMetaIds });

    public Task<TopHonorLeagueBattleFinishResponse> TopHonorLeagueFinishAsync(
        long opponentUserId, bool win, InGameVerificationLog? inGameVerificationLog) =>
        client.SendAsync(LeagueApi.TopHonorLeagueFinish, new() { OpponentUserId = opponentUserId, Win = win, InGameVerificationLog = inGameVerificationLog });

    public Task<TopHonorPrepareInfoResponse> GetTopHonorLeaguePrepareInfoAsync() => client.CallAsync(LeagueApi.GetTopHonorLeaguePrepareInfo);

    public Task<TopHonorLeaguePrepareResponse> GetTopHonorLeaguePrepareDeckInfoAsync() =>
        client.CallAsync(LeagueApi.GetTopHonorLeaguePrepareDeckInfo);

    public Task<TopHonorLeaguePrepareResponse> TopHonorPrepareAsync(Deck? defenceDeck, List<int>? heroMetaIds) =>
        client.SendAsync(LeagueApi.TopHonorPrepare, new() { DefenceDeck = defenceDeck, HeroMetaIds = heroMetaIds });

    public Task<TopHonorLeagueResponse> TopHonorLeagueAsync() => client.CallAsync(LeagueApi.TopHonorLeague);

    public Task<SearchLeagueOpponentResponse> TopHonorLeagueSearchOpponentAsync(int renewCount) =>
        client.SendAsync(LeagueApi.TopHonorLeagueSearchOpponent, new() { RenewCount = renewCount });

    public Task<TopHonorLeagueDefenceDeckResponse> TopHonorLeagueDefenceDeckAsync() => client.CallAsync(LeagueApi.TopHonorLeagueDefenceDeck);

    public Task<TopHonorLeagueAttackerDecksResponse> TopHonorLeagueAttackDeckAsync() => client.CallAsync(LeagueApi.TopHonorLeagueAttackDeck);

    public Task<TopHonorLeagueRankResponse> TopHonorRankAsync() => client.CallAsync(LeagueApi.TopHonorRank);

    public Task<TopHonorLeagueRecordResponse> TopHonorLeagueHistoryAsync() => client.CallAsync(LeagueApi.TopHonorLeagueHistory);

    public Task<TopHonorRewardInfoResponse> GetRewardInfoAsync() => client.CallAsync(LeagueApi.GetRewardInfo);

    public Task<TopHonorRewardResponse> GetRewardAsync(string? transactionId, TopHonorReward topHonorReward) =>
        client.SendAsync(LeagueApi.GetReward, new() { TransactionId = transactionId, TopHonorReward = topHonorReward });
}
