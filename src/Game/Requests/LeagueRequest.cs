using QvApiModels.InGameVerifier;
using QvApiModels.League;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk;

namespace Game.Requests;

/// <summary>The league of the season.</summary>
public sealed partial class LeagueRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetLeagueLobbyAsync(Action<LobbyResponse>? done) => Send(() => Client.League.GetLeagueLobbyAsync(), done);

    public void AllDecksAsync(Action<DecksResponse>? done) => Send(() => Client.League.DecksAsync(), done);

    public void UpdateDeckAsync(Deck? deck, List<int>? heroMetaIds, Action<DeckResponse>? done) => Send(() => Client.League.UpdateDeckAsync(deck, heroMetaIds), done);

    public void GetRewardByTypeAsync(Reward.RewardType rewardType, Action<RewardByTypeResponse>? done) =>
        Send(() => Client.League.GetRewardByTypeV2Async(rewardType), done);

    public Task<ChallengeResultResponse?> LeagueResultAsync(long opponentId, bool hasWin, InGameVerificationLog? inGameVerificationLog, Action<ChallengeResultResponse>? done) =>
        SendAsync(new Order<ChallengeResultResponse>(nameof(LeagueResultAsync), id => Client.League.LeagueResultAsync(id, opponentId, hasWin, inGameVerificationLog), done)
        {
            IsGuarded = true,
            AsksToResend = true,
        });

    public void ClientLeaguePrepareAsync(LogInit? logInit, long opponentId) => Report(() => Client.League.ClientLeaguePrepareAsync(logInit, opponentId));

    public void ClientLeagueUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.League.ClientLeagueUpdateAsync(logUpdate, logEnemy));

    public void ClientLeagueResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.League.ClientLeagueResultAsync(isClear, logUpdate, logEnemy));

    public void UnAvailableHeroResetListAsync(Action<UnAvailableHeroResetList>? done) =>
        Send(() => Client.League.UnAvailableHeroResetListAsync(), done);

    public void GetSeasonAsync(Action<Season>? done) => Send(() => Client.League.GetSeasonV2Async(), done);

    public void GetMatchedInfoAsync(Action<MatchedInfoResponse>? done) => Send(() => Client.League.GetMatchedInfoAsync(), done);

    /// <returns>Null when it could not be fetched.</returns>
    public Task<RankingResponse?> GetRankingUsersAsync() => SendAsync(() => Client.League.GetRankingUsersAsync());

    public void GetFirstAchievedWinAsync(Action<FirstAchievedResponse>? done) => Send(() => Client.League.GetFirstAchievedWinAsync(), done);

    public void ReceiveFirstAchievedWinRewardAsync(int firstAchievedData, Action<FirstAchievedRewardReceiveResponse>? done) =>
        Send(id => Client.League.ReceiveFirstAchievedWinRewardAsync(id, firstAchievedData), done);
}
