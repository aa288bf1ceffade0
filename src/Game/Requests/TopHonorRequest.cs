/*
 * Serves the league of the highest: its lobby, history, ranks, decks, opponents, battles and
 * rewards. Most methods pass one client call to the inherited Send or SendAsync; those with a task
 * let the caller await the answer as well as hear it by callback. A battle is prepared with
 * TopHonorLeaguePrepareAsync and ended with TopHonorLeagueFinishAsync, both guarded against a
 * second sending. The three client reports at the end run through Report and give no answer back.
 */
using QvApiModels.ErrorCodes;
using QvApiModels.InGameVerifier;
using QvApiModels.League.TopHonor;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk;

namespace Game.Requests;

/// <summary>The league of the highest. Whoever waits gets null when there was no answer.</summary>
public sealed class TopHonorRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<TournamentHistoryResponse?> GetMatchHistoryAsync(Action<TournamentHistoryResponse>? done = null) => SendAsync(() => Client.League.GetMatchHistoryAsync(), done);

    /// <summary>
    /// Picks one season's details, where GetMatchHistoryAsync above takes no season.
    /// </summary>
    public Task<TournamentHistoryInfoResponse?> GetMatchHistoryDetailAsync(long season, Action<TournamentHistoryInfoResponse>? done = null) =>
        SendAsync(() => Client.League.GetMatchHistoryInfoAsync(season), done);

    public void GetTopHonorLobbyAsync(Action<TopHonorLobby>? done) => Send(() => Client.League.GetTopHonorLobbyAsync(), done);

    /// <summary>
    /// The call takes an id, so Order's second constructor applies: it makes the id once, and each
    /// retry sends that same one. doneError runs after any failure, before the player is told.
    /// </summary>
    public Task<SelectResponse?> GetLeagueSelectInfoAsync(Action<SelectResponse>? done = null, Action? doneError = null) =>
        SendAsync(new Order<SelectResponse>(nameof(GetLeagueSelectInfoAsync), id => Client.League.GetLeagueSelectInfoAsync(id), done)
        {
            Failed = doneError,
        });

    public Task<SelectTopHonorResponse?> GetLeagueSelectTopHonorAsync(Action<SelectTopHonorResponse>? done = null) => SendAsync(() => Client.League.GetTopHonorInfoAsync(), done);

    public Task<TopHonorPrepareInfoResponse?> GetTopHonorLeaguePrepareInfoAsync(Action<TopHonorPrepareInfoResponse>? done = null) =>
        SendAsync(() => Client.League.GetTopHonorLeaguePrepareInfoAsync(), done);

    public Task<TopHonorLeaguePrepareResponse?> GetTopHonorLeaguePrepareDeckInfoAsync(Action<TopHonorLeaguePrepareResponse>? done = null) =>
        SendAsync(() => Client.League.GetTopHonorLeaguePrepareDeckInfoAsync(), done);

    /// <summary>
    /// Sends the defence deck for the league; the attack deck goes with TopHonorLeaguePrepareAsync.
    /// A second sending is dropped while the first is under way.
    /// </summary>
    public void TopHonorPrepareAsync(Deck? defenceDeck, List<int>? heroMetaIds, Action<TopHonorLeaguePrepareResponse>? done) =>
        Send(new Order<TopHonorLeaguePrepareResponse>(nameof(TopHonorPrepareAsync), () => Client.League.TopHonorPrepareAsync(defenceDeck, heroMetaIds), done)
        {
            IsGuarded = true,
        });

    public Task<TopHonorLeagueResponse?> TopHonorLeagueAsync(Action<TopHonorLeagueResponse>? done = null) => SendAsync(() => Client.League.TopHonorLeagueAsync(), done);

    /// <summary>
    /// renewCount goes to the server as given; nothing here counts or limits the renewals.
    /// </summary>
    public Task<SearchLeagueOpponentResponse?> TopHonorLeagueSearchOpponentAsync(int renewCount, Action<SearchLeagueOpponentResponse>? done = null) =>
        SendAsync(() => Client.League.TopHonorLeagueSearchOpponentAsync(renewCount), done);

    public Task<TopHonorLeagueAttackerDecksResponse?> TopHonorLeagueAttackDeckAsync(Action<TopHonorLeagueAttackerDecksResponse>? done = null) =>
        SendAsync(() => Client.League.TopHonorLeagueAttackDeckAsync(), done);

    public Task<TopHonorLeagueRecordResponse?> TopHonorLeagueHistoryAsync(Action<TopHonorLeagueRecordResponse>? done = null) =>
        SendAsync(() => Client.League.TopHonorLeagueHistoryAsync(), done);

    public Task<TopHonorLeagueRankResponse?> TopHonorRankAsync(Action<TopHonorLeagueRankResponse>? done = null) => SendAsync(() => Client.League.TopHonorRankAsync(), done);

    /// <summary>
    /// Only the callback brings the deck, so a caller that needs to await it has no task here.
    /// </summary>
    public void TopHonorLeagueDefenceDeckAsync(Action<TopHonorLeagueDefenceDeckResponse>? done) =>
        Send(() => Client.League.TopHonorLeagueDefenceDeckAsync(), done);

    /// <summary>
    /// Prepares the battle against one opponent. The guard keeps a double tap from sending a second
    /// preparation while the first is still open.
    /// </summary>
    public void TopHonorLeaguePrepareAsync(long opponentUserId, Deck? attackDeck, List<int>? heroMetaIds, Action<TopHonorLeagueBattlePrepareResponse>? done) =>
        Send(new Order<TopHonorLeagueBattlePrepareResponse>(
            nameof(TopHonorLeaguePrepareAsync), () => Client.League.TopHonorLeaguePrepareAsync(opponentUserId, attackDeck, heroMetaIds), done)
        {
            IsGuarded = true,
        });

    /// <summary>
    /// The battle's result would be lost without an answer, so a refusal that is shown offers to
    /// send the same again. Two refusals go to LeaveBattleWhen first, since a resend would meet the
    /// same obstacle: the battle time is invalid, or no preparation exists. When that hook returns
    /// true, nothing more is shown.
    /// </summary>
    public void TopHonorLeagueFinishAsync(long opponentUserId, bool win, InGameVerificationLog? inGameVerificationLog, Action<TopHonorLeagueBattleFinishResponse>? done) =>
        Send(new Order<TopHonorLeagueBattleFinishResponse>(
            nameof(TopHonorLeagueFinishAsync), () => Client.League.TopHonorLeagueFinishAsync(opponentUserId, win, inGameVerificationLog), done)
        {
            IsGuarded = true,
            AsksToResend = true,
            Refused = static refusal => LeaveBattleWhen(
                refusal, QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_INVALID_BATTLE_TIME, QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_PREPARATION_NOT_EXIST),
        });

    public Task<TopHonorRewardInfoResponse?> GetRewardInfoAsync(Action<TopHonorRewardInfoResponse>? done = null) => SendAsync(() => Client.League.GetRewardInfoAsync(), done);

    /// <summary>
    /// The caller supplies no transaction id; the lambda receives one from the base class, as in
    /// GetLeagueSelectInfoAsync.
    /// </summary>
    public Task<TopHonorRewardResponse?> GetRewardAsync(TopHonorReward reward, Action<TopHonorRewardResponse>? done) =>
        SendAsync(id => Client.League.GetRewardAsync(id, reward), done);

    /// <summary>
    /// Prepare, update and result reports take log data only and leave the battle's own calls
    /// untouched. Their caller does not learn whether they arrived.
    /// </summary>
    public void ClientTopHonorLeaguePrepareAsync(LogInit? logInit, long opponentId) => Report(() => Client.League.ClientTopHonorLeaguePrepareAsync(logInit, opponentId));

    public void ClientTopHonorLeagueUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.League.ClientTopHonorLeagueUpdateAsync(logUpdate, logEnemy));

    public void ClientTopHonorLeagueResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.League.ClientTopHonorLeagueResultAsync(isClear, logUpdate, logEnemy));
}
