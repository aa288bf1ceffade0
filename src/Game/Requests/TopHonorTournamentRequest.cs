/*
 * Runs the tournament of the highest: its state, players, decks, battles and bets. Reads, deck
 * changes and bets are plain calls through the inherited Send or SendAsync. A battle goes from
 * TournamentPrepareAsync over TournamentUpdateAsync to TournamentResultAsync, and these build
 * Orders with their own rules for guarding, silence and resending. A refusal because the
 * tournament type no longer matches leads out of the battle, through the Refused hooks or the
 * popup override at the end.
 */
using QvApiModels.ErrorCodes;
using QvApiModels.League.TopHonor;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk;

namespace Game.Requests;

/// <summary>The tournament of the highest. Whoever waits gets null when there was no answer.</summary>
public sealed class TopHonorTournamentRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<TournamentStateResponse?> GetMatchAsync(Action<TournamentStateResponse>? done = null) => SendAsync(() => Client.League.GetMatchAsync(), done);

    public Task<TournamentUserResponse?> GetMatchInfoAsync(long userId, Action<TournamentUserResponse>? done = null) =>
        SendAsync(() => Client.League.GetMatchInfoAsync(userId), done);

    public Task<GetDefenceDeckResponse?> GetDefenceDeckAsync(Action<GetDefenceDeckResponse>? done = null) => SendAsync(() => Client.League.GetDefenceDeckAsync(), done);

    public Task<GetAttackDeckResponse?> GetAttackDeckAsync(Action<GetAttackDeckResponse>? done = null) => SendAsync(() => Client.League.GetAttackDeckAsync(), done);

    /// <summary>
    /// Stores a deck in one slot, and DeleteDefenceDeckAsync empties a slot by the same kind of
    /// number. No range is checked here.
    /// </summary>
    public void PutDefenceDeckAsync(int slot, Deck? defenceDeck, Action<PutDefenceDeckResponse>? done) =>
        Send(() => Client.League.PutDefenceDeckAsync(slot, defenceDeck), done);

    public Task<DeleteDefenceDeckResponse?> DeleteDefenceDeckAsync(int slot, Action<DeleteDefenceDeckResponse>? done = null) =>
        SendAsync(() => Client.League.DeleteDefenceDeckAsync(slot), done);

    /// <summary>
    /// The server answers with a bare bool, which done receives as it is, so an answer that arrived
    /// can still be false. This order sets no Refused hook and leaves a type mismatch to the popup
    /// override below.
    /// </summary>
    public void TournamentPrepareAsync(Deck? deck, int tournamentLevel, long defenceUserId, int defenceSlot, Action<bool>? done) =>
        Send(new Order<bool>(nameof(TournamentPrepareAsync), () => Client.League.TournamentPrepareAsync(deck, tournamentLevel, defenceUserId, defenceSlot), done)
        {
            IsGuarded = true,
        });

    /// <summary>
    /// Sends the defenders' state during the fight without disturbing the player. With Repeats at 1
    /// it goes out at most twice by itself when the line fails: the first sending and one more. It
    /// has no callback, yet a type mismatch still reaches LeaveBattleWhen despite the silence.
    /// </summary>
    public void TournamentUpdateAsync(int tournamentLevel, long defenceUserId, int defenceSlot, List<TournamentHero>? defenceHeroes) =>
        Send(new Order<bool>(nameof(TournamentUpdateAsync), () => Client.League.TournamentUpdateAsync(tournamentLevel, defenceUserId, defenceSlot, defenceHeroes))
        {
            IsSilent = true,
            Repeats = 1,
            Refused = refusal => LeaveBattleWhen(refusal, QvErrorCode.ECL_LEAGUE_TOURNAMENT_TYPE_NOT_MATCH),
        });

    /// <summary>
    /// The caller's transaction id is captured in the call, so the resend button sends the same
    /// result under the same id. A type mismatch goes to LeaveBattleWhen first, because sending
    /// again cannot help once the round has changed.
    /// </summary>
    public void TournamentResultAsync(
        bool isClear, string? transactionId, int tournamentLevel, long defenceUserId, int defenceSlot, List<TournamentHero>? defenceHeroes,
        Action<TournamentResultResponse>? done) =>
        Send(new Order<TournamentResultResponse>(
            nameof(TournamentResultAsync), () => Client.League.TournamentResultAsync(isClear, transactionId, tournamentLevel, defenceUserId, defenceSlot, defenceHeroes), done)
        {
            IsGuarded = true,
            AsksToResend = true,
            Refused = refusal => LeaveBattleWhen(refusal, QvErrorCode.ECL_LEAGUE_TOURNAMENT_TYPE_NOT_MATCH),
        });

    /// <summary>
    /// Placing and withdrawing a bet both name the target player and bring the same type of answer,
    /// so a page can refresh from either.
    /// </summary>
    public Task<BettingUpdateResponse?> PutBettingAsync(long targetUserId, Action<BettingUpdateResponse>? done = null) =>
        SendAsync(() => Client.League.PutBettingAsync(targetUserId), done);

    public Task<BettingUpdateResponse?> DeleteBettingAsync(long targetUserId, Action<BettingUpdateResponse>? done = null) =>
        SendAsync(() => Client.League.DeleteBettingAsync(targetUserId), done);

    /// <summary>
    /// The reports of the tournament carry log data only; the result that counts for the player is
    /// sent by TournamentResultAsync.
    /// </summary>
    public void ClientTopHonorTournamentPrepareAsync(LogInit? logInit, long opponentId) => Report(() => Client.League.ClientTopHonorTournamentPrepareAsync(logInit, opponentId));

    public void ClientTopHonorTournamentUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.League.ClientTopHonorTournamentUpdateAsync(logUpdate, logEnemy));

    public void ClientTopHonorTournamentResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.League.ClientTopHonorTournamentResultAsync(isClear, logUpdate, logEnemy));

    /// <summary>The round is over: there is nothing left to fight for.</summary>
    protected override void OpenPopupPerApiExceptionErrorCode(int resultCode, string log, Retry retry)
    {
        // The popup gets the name of the code as its text key, not the log, and no retry is
        // offered. Other codes keep the base handling.
        if (resultCode == QvErrorCode.ECL_LEAGUE_TOURNAMENT_TYPE_NOT_MATCH) OfferToLeaveBattle(nameof(QvErrorCode.ECL_LEAGUE_TOURNAMENT_TYPE_NOT_MATCH));
        else base.OpenPopupPerApiExceptionErrorCode(resultCode, log, retry);
    }
}
