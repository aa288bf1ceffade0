/*
 * Carries a guild raid from preparation through updates to the result, and reads raid state and
 * decks. Each step sends the boss and monster again, since the class keeps nothing of the battle.
 * Levels, turn count, damage and verification log come from the caller and are passed on
 * unchecked.
 */
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;
using QvApiModels.InGameVerifier;

namespace QvSdk.Generated;

public sealed partial class Guild
{
    public Task<DecksResponse> DecksAsync() => client.CallAsync(GuildApi.Decks);

    /// <summary>
    /// War and duel decks have their own update methods in this class, so this one does not touch
    /// their endpoints.
    /// </summary>
    public Task<DeckResponse> UpdateDeckAsync(Deck? deck, List<int>? heroMetaIds) =>
        client.SendAsync(GuildApi.UpdateDeck, new() { Deck = deck, HeroMetaIds = heroMetaIds });

    public Task<UnAvailableHeroResetList> UnAvailableHeroResetListAsync() => client.CallAsync(GuildApi.UnAvailableHeroResetList);

    public Task<RaidPrepareResponse> PrepareRaidBattleAsync(int raidBossId, int monsterId, Deck? deck) =>
        client.SendAsync(GuildApi.PrepareRaidBattle, new() { RaidBossId = raidBossId, MonsterId = monsterId, Deck = deck });

    /// <summary>
    /// Puzzle damage is an int and skill damage a long, and they stay two values; nothing is summed
    /// here. Six int parameters stand in a row, so a swap compiles.
    /// </summary>
    public Task<RaidUpdateResponse> UpdateRaidBattleAsync(
        int raidBossId, int raidLevel, int monsterId, int monsterLevel, int turnCount, int puzzleDamage, long skillDamage,
        InGameVerificationLog? inGameLog) =>
        client.SendAsync(GuildApi.UpdateRaidBattle, new()
        {
            RaidBossId = raidBossId,
            RaidLevel = raidLevel,
            MonsterId = monsterId,
            MonsterLevel = monsterLevel,
            TurnCount = turnCount,
            PuzzleDamage = puzzleDamage,
            SkillDamage = skillDamage,
            InGameLog = inGameLog,
        });

    /// <summary>
    /// Takes the eight values of an update plus isClear; a value added to one of the two bodies may
    /// be needed in the other.
    /// </summary>
    public Task<RaidResultResponse> ResultRaidBattleAsync(
        int raidBossId, int raidLevel, int monsterId, int monsterLevel, int turnCount, int puzzleDamage, long skillDamage,
        InGameVerificationLog? inGameLog, bool isClear) =>
        client.SendAsync(GuildApi.ResultRaidBattle, new()
        {
            RaidBossId = raidBossId,
            RaidLevel = raidLevel,
            MonsterId = monsterId,
            MonsterLevel = monsterLevel,
            TurnCount = turnCount,
            PuzzleDamage = puzzleDamage,
            SkillDamage = skillDamage,
            InGameLog = inGameLog,
            IsClear = isClear,
        });

    public Task<RaidResponse> GetGuildRaidAsync() => client.CallAsync(GuildApi.GetGuildRaid);

    /// <summary>
    /// The guild id goes in a body here, though GetWarRecordAsync passes its own as an endpoint
    /// argument.
    /// </summary>
    public Task<RaidStateResponse> GetRaidStateAsync(long guildId) => client.SendAsync(GuildApi.GetRaidState, new() { GuildId = guildId });
}
