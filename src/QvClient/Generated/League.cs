using QvApiModels.Endpoints;
using QvApiModels.InGameVerifier;
using QvApiModels.League;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the league and the top-honor competition.</summary>
public sealed partial class League(QvClientImpl client)
{
    public Task<ChallengeResponse> LeaguePrepareAsync(string? transactionId, long opponentId, Deck? deck, List<int>? heroMetaIds, bool useCurrency) =>
        client.SendAsync(LeagueApi.LeaguePrepare, new()
        {
            TransactionId = transactionId,
            OpponentId = opponentId,
            Deck = deck,
            HeroMetaIds = heroMetaIds,
            UseCurrency = useCurrency,
        });

    public Task<ChallengeResultResponse> LeagueResultAsync(
        string? transactionId, long opponentId, bool hasWin, InGameVerificationLog? inGameVerificationLog) =>
        client.SendAsync(LeagueApi.LeagueResult, new()
        {
            TransactionId = transactionId,
            OpponentId = opponentId,
            HasWin = hasWin,
            InGameVerificationLog = inGameVerificationLog,
        });

    public Task<DecksResponse> DecksAsync() => client.CallAsync(LeagueApi.Decks);

    public Task<DeckResponse> UpdateDeckAsync(Deck? deck, List<int>? heroMetaIds) =>
        client.SendAsync(LeagueApi.UpdateDeck, new() { Deck = deck, HeroMetaIds = heroMetaIds });

    public Task<UnAvailableHeroResetList> UnAvailableHeroResetListAsync() => client.CallAsync(LeagueApi.UnAvailableHeroResetList);

    public Task<FirstAchievedResponse> GetFirstAchievedWinAsync() => client.CallAsync(LeagueApi.GetFirstAchievedWin);

    public Task<FirstAchievedRewardReceiveResponse> ReceiveFirstAchievedWinRewardAsync(string? transactionId, int firstAchievedDataId) =>
        client.SendAsync(LeagueApi.ReceiveFirstAchievedWinReward, new() { TransactionId = transactionId, FirstAchievedDataId = firstAchievedDataId });

    public Task<RankingResponse> GetRankingUsersAsync() => client.CallAsync(LeagueApi.GetRankingUsers);

    public Task<LeagueLobby> GetLobbyV2Async(string? transactionId) => client.CallAsync(LeagueApi.GetLobbyV2, transactionId);

    public Task<RewardByTypeResponse> GetRewardByTypeV2Async(Reward.RewardType rewardType) =>
        client.CallAsync(LeagueApi.GetRewardByTypeV2, rewardType);

    public Task<Season> GetSeasonV2Async() => client.CallAsync(LeagueApi.GetSeasonV2);

    public Task<MatchedInfoResponse> GetMatchedInfoAsync() => client.CallAsync(LeagueApi.GetMatchedInfo);

    public Task<MatchMakeResponse> MatchMakeAsync(string? transactionId) =>
        client.SendAsync(LeagueApi.MatchMake, new() { TransactionId = transactionId });

    public Task<LobbyResponse> GetLeagueLobbyAsync() => client.CallAsync(LeagueApi.GetLeagueLobby);

    public Task<QvApiModels.League.TopHonor.TopHonorLobby> GetTopHonorLobbyAsync() => client.CallAsync(LeagueApi.GetTopHonorLobby);

    public Task<QvApiModels.League.TopHonor.SelectResponse> GetLeagueSelectInfoAsync(string? transactionId) =>
        client.CallAsync(LeagueApi.GetLeagueSelectInfo, transactionId);

    public Task<QvApiModels.League.TopHonor.SelectTopHonorResponse> GetTopHonorInfoAsync() => client.CallAsync(LeagueApi.GetTopHonorInfo);
}
