using QvApiModels.ErrorCodes;
using QvApiModels.InGameVerifier;
using QvApiModels.League.TopHonor;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk;

namespace Game.Requests;

/// <summary>The league of the highest.</summary>
public sealed class TopHonorRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetMatchHistoryAsync(Action<TournamentHistoryResponse>? done) => Send(() => Client.League.GetMatchHistoryAsync(), done);

    public void GetMatchHistoryDetailAsync(long season, Action<TournamentHistoryInfoResponse>? done) =>
        Send(() => Client.League.GetMatchHistoryInfoAsync(season), done);

    public void GetTopHonorLobbyAsync(Action<TopHonorLobby>? done) => Send(() => Client.League.GetTopHonorLobbyAsync(), done);

    public void GetLeagueSelectInfoAsync(Action<SelectResponse>? done, Action? doneError)
    {
        string id = NetworkHandler.TransactionId;
        Send(new Order<SelectResponse>(nameof(GetLeagueSelectInfoAsync), () => Client.League.GetLeagueSelectInfoAsync(id), done)
        {
            Failed = doneError,
        });
    }

    public void GetLeagueSelectTopHonorAsync(Action<SelectTopHonorResponse>? done) => Send(() => Client.League.GetTopHonorInfoAsync(), done);

    public void GetTopHonorLeaguePrepareInfoAsync(Action<TopHonorPrepareInfoResponse>? done) =>
        Send(() => Client.League.GetTopHonorLeaguePrepareInfoAsync(), done);

    public void GetTopHonorLeaguePrepareDeckInfoAsync(Action<TopHonorLeaguePrepareResponse>? done) =>
        Send(() => Client.League.GetTopHonorLeaguePrepareDeckInfoAsync(), done);

    public void TopHonorPrepareAsync(Deck? defenceDeck, List<int>? heroMetaIds, Action<TopHonorLeaguePrepareResponse>? done) =>
        Send(new Order<TopHonorLeaguePrepareResponse>(nameof(TopHonorPrepareAsync), () => Client.League.TopHonorPrepareAsync(defenceDeck, heroMetaIds), done)
        {
            IsGuarded = true,
        });

    public void TopHonorLeagueAsync(Action<TopHonorLeagueResponse>? done) => Send(() => Client.League.TopHonorLeagueAsync(), done);

    public void TopHonorLeagueSearchOpponentAsync(int renewCount, Action<SearchLeagueOpponentResponse>? done) =>
        Send(() => Client.League.TopHonorLeagueSearchOpponentAsync(renewCount), done);

    public void TopHonorLeagueAttackDeckAsync(Action<TopHonorLeagueAttackerDecksResponse>? done) =>
        Send(() => Client.League.TopHonorLeagueAttackDeckAsync(), done);

    public void TopHonorLeagueHistoryAsync(Action<TopHonorLeagueRecordResponse>? done) =>
        Send(() => Client.League.TopHonorLeagueHistoryAsync(), done);

    public void TopHonorRankAsync(Action<TopHonorLeagueRankResponse>? done) => Send(() => Client.League.TopHonorRankAsync(), done);

    public void TopHonorLeagueDefenceDeckAsync(Action<TopHonorLeagueDefenceDeckResponse>? done) =>
        Send(() => Client.League.TopHonorLeagueDefenceDeckAsync(), done);

    public void TopHonorLeaguePrepareAsync(long opponentUserId, Deck? attackDeck, List<int>? heroMetaIds, Action<TopHonorLeagueBattlePrepareResponse>? done) =>
        Send(new Order<TopHonorLeagueBattlePrepareResponse>(nameof(TopHonorLeaguePrepareAsync), () => Client.League.TopHonorLeaguePrepareAsync(opponentUserId, attackDeck, heroMetaIds), done)
        {
            IsGuarded = true,
        });

    public void TopHonorLeagueFinishAsync(long opponentUserId, bool win, InGameVerificationLog? inGameVerificationLog, Action<TopHonorLeagueBattleFinishResponse>? done) =>
        Send(new Order<TopHonorLeagueBattleFinishResponse>(nameof(TopHonorLeagueFinishAsync), () => Client.League.TopHonorLeagueFinishAsync(opponentUserId, win, inGameVerificationLog), done)
        {
            IsGuarded = true,
            AsksToResend = true,
            Refused = refusal => LeaveBattleWhen(refusal, QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_INVALID_BATTLE_TIME),
        });

    public void GetRewardInfoAsync(Action<TopHonorRewardInfoResponse>? done) => Send(() => Client.League.GetRewardInfoAsync(), done);

    public void GetRewardAsync(TopHonorReward reward, Action<TopHonorRewardResponse>? done)
    {
        string id = NetworkHandler.TransactionId;
        Send(() => Client.League.GetRewardAsync(id, reward), done);
    }

    public void ClientTopHonorLeaguePrepareAsync(LogInit? logInit, long opponentId) => Report(() => Client.League.ClientTopHonorLeaguePrepareAsync(logInit, opponentId));

    public void ClientTopHonorLeagueUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Send(() => Client.League.ClientTopHonorLeagueUpdateAsync(logUpdate, logEnemy), null);

    public void ClientTopHonorLeagueResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Send(() => Client.League.ClientTopHonorLeagueResultAsync(isClear, logUpdate, logEnemy), null);
}
