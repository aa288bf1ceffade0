using QvApiModels.Endpoints;
using QvApiModels.League.TopHonor;

namespace QvSdk.Generated;

public sealed partial class League
{
    public Task<bool> TournamentPrepareAsync(Deck? deck, int tournamentLevel, long defenceUserId, int defenceSlot) =>
        client.SendAsync(LeagueApi.TournamentPrepare, new()
        {
            Deck = deck,
            TournamentLevel = tournamentLevel,
            DefenceUserId = defenceUserId,
            DefenceSlot = defenceSlot,
        });

    public Task<bool> TournamentUpdateAsync(int tournamentLevel, long defenceUserId, int defenceSlot, List<TournamentHero>? defenceHeroes) =>
        client.SendAsync(LeagueApi.TournamentUpdate, new()
        {
            TournamentLevel = tournamentLevel,
            DefenceUserId = defenceUserId,
            DefenceSlot = defenceSlot,
            DefenceHeroes = defenceHeroes,
        });

    public Task<TournamentResultResponse> TournamentResultAsync(
        bool isClear, string? transactionId, int tournamentLevel, long defenceUserId, int defenceSlot, List<TournamentHero>? defenceHeroes) =>
        client.SendAsync(LeagueApi.TournamentResult, new()
        {
            IsClear = isClear,
            TransactionId = transactionId,
            TournamentLevel = tournamentLevel,
            DefenceUserId = defenceUserId,
            DefenceSlot = defenceSlot,
            DefenceHeroes = defenceHeroes,
        });

    public Task<TournamentStateResponse> GetMatchAsync() => client.CallAsync(LeagueApi.GetMatch);

    public Task<TournamentUserResponse> GetMatchInfoAsync(long userId) => client.CallAsync(LeagueApi.GetMatchInfo, userId);

    public Task<TournamentHistoryResponse> GetMatchHistoryAsync() => client.CallAsync(LeagueApi.GetMatchHistory);

    public Task<TournamentHistoryInfoResponse> GetMatchHistoryInfoAsync(long season) => client.CallAsync(LeagueApi.GetMatchHistoryInfo, season);

    public Task<BettingUpdateResponse> PutBettingAsync(long targetUserId) => client.CallAsync(LeagueApi.PutBetting, targetUserId);

    public Task<BettingUpdateResponse> DeleteBettingAsync(long targetUserId) => client.CallAsync(LeagueApi.DeleteBetting, targetUserId);

    public Task<GetAttackDeckResponse> GetAttackDeckAsync() => client.CallAsync(LeagueApi.GetAttackDeck);

    public Task<GetDefenceDeckResponse> GetDefenceDeckAsync() => client.CallAsync(LeagueApi.GetDefenceDeck);

    public Task<PutDefenceDeckResponse> PutDefenceDeckAsync(int slot, Deck? defenceDeck) =>
        client.SendAsync(LeagueApi.PutDefenceDeck, new() { Slot = slot, DefenceDeck = defenceDeck });

    public Task<DeleteDefenceDeckResponse> DeleteDefenceDeckAsync(int slot) => client.CallAsync(LeagueApi.DeleteDefenceDeck, slot);
}
