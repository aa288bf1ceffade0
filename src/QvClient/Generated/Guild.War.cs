/*
 * Carries a guild war battle from preparation through updates to the result, and reads the war's
 * state, records, ranks and decks. The opponent is named by user id in each of these steps,
 * because the class keeps no current battle. Reads about one opponent or guild pass the id as an
 * endpoint argument, while battle steps and deck changes send a body.
 */
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.War;

namespace QvSdk.Generated;

public sealed partial class Guild
{
    /// <summary>
    /// The attacking deck is sent only here; the update and result calls describe the defending
    /// side.
    /// </summary>
    public Task<BattlePrepareResponse> PrepareWarBattleAsync(long defenceUserId, Deck? attackDeck) =>
        client.SendAsync(GuildApi.PrepareWarBattle, new() { DefenceUserId = defenceUserId, AttackDeck = attackDeck });

    /// <summary>
    /// The body says Defense where the prepare body says Defence. Each spelling belongs to its own
    /// request type, so they cannot simply be made alike here.
    /// </summary>
    public Task<BattleUpdateResponse> UpdateWarBattleAsync(int defenseRank, long defenseUserId, List<BattleUnit>? defenseUnits, int turnCount) =>
        client.SendAsync(GuildApi.UpdateWarBattle, new()
        {
            DefenseRank = defenseRank,
            DefenseUserId = defenseUserId,
            DefenseUnits = defenseUnits,
            TurnCount = turnCount,
        });

    /// <summary>
    /// Sends the final units, rank and turn count again with isClear, so it does not lean on the
    /// last update.
    /// </summary>
    public Task<BattleResultResponse> ResultWarBattleAsync(
        int defenseRank, long defenseUserId, List<BattleUnit>? defenseUnits, int turnCount, bool isClear) =>
        client.SendAsync(GuildApi.ResultWarBattle, new()
        {
            DefenseRank = defenseRank,
            DefenseUserId = defenseUserId,
            DefenseUnits = defenseUnits,
            TurnCount = turnCount,
            IsClear = isClear,
        });

    public Task<WarResponse> GetWarAsync() => client.CallAsync(GuildApi.GetWar);

    public Task<WarRecordResponse> GetWarRecordAsync(long guildId) => client.CallAsync(GuildApi.GetWarRecord, guildId);

    public Task<WarOpponentStatusResponse> GetStatusAsync(long opponentUserId) => client.CallAsync(GuildApi.GetStatus, opponentUserId);

    /// <summary>
    /// Takes the defender's id although it returns attacker decks; DefenderDecksAsync takes no id.
    /// </summary>
    public Task<WarAttackerDecksResponse> AttackerDecksAsync(long defenceUserId) => client.CallAsync(GuildApi.AttackerDecks, defenceUserId);

    /// <summary>
    /// Sends nothing but the defender's id; the bool is the server's answer, unchanged.
    /// </summary>
    public Task<bool> AttackerReturnAsync(long defenceUserId) => client.CallAsync(GuildApi.AttackerReturn, defenceUserId);

    public Task<WarDefenderDecksResponse> DefenderDecksAsync() => client.CallAsync(GuildApi.DefenderDecks);

    public Task<WarDefenderDeckResponse> UpdateDefenderDeckAsync(Deck? deck, List<int>? heroMetaIds) =>
        client.SendAsync(GuildApi.UpdateDefenderDeck, new() { Deck = deck, HeroMetaIds = heroMetaIds });

    /// <summary>
    /// Needs a transaction id although its name reads like a plain query, so it goes through
    /// SendAsync with a body.
    /// </summary>
    public Task<WarResultResponse> GetWarEndResultAsync(string? transactionId) =>
        client.SendAsync(GuildApi.GetWarEndResult, new() { TransactionId = transactionId });

    public Task<WarBattleFieldResponse> GetWarBattleFieldAsync() => client.CallAsync(GuildApi.GetWarBattleField);

    public Task<WarVictoryPointRankResponse> GetWarRanksAsync() => client.CallAsync(GuildApi.GetWarRanks);

    public Task<WarParticipationRecordResponse> GetWarParticipantsAsync() => client.CallAsync(GuildApi.GetWarParticipants);
}
