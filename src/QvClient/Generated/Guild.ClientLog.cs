/*
 * Reports guild battles as they run, with a prepare, an update and a result call each for raid and
 * war. The raid calls carry a LogGuildRaid where the war calls carry a LogEnemy. Guild, opponent
 * and attack count are parameters of the prepare calls alone, and nothing is remembered for the
 * later ones.
 */
using QvApiModels.Endpoints;
using QvApiModels.Guild.ClientLog;
using QvApiModels.LogMq.Common.ClientLog;

namespace QvSdk.Generated;

public sealed partial class Guild
{
    /// <summary>
    /// Names the boss by raidBossId; the war counterpart names a defending user, guild and rank
    /// instead.
    /// </summary>
    public Task<bool> ClientGuildRaidPrepareAsync(LogInit? logInit, long guildId, int attackCount, int raidBossId) =>
        client.SendAsync(GuildApi.ClientGuildRaidPrepare, new() { LogInit = logInit, GuildId = guildId, AttackCount = attackCount, RaidBossId = raidBossId });

    public Task<bool> ClientGuildRaidUpdateAsync(LogUpdate? logUpdate, LogGuildRaid? logGuildRaid) =>
        client.SendAsync(GuildApi.ClientGuildRaidUpdate, new() { LogUpdate = logUpdate, LogGuildRaid = logGuildRaid });

    /// <summary>
    /// The same logs as an update, with isClear added.
    /// </summary>
    public Task<bool> ClientGuildRaidResultAsync(bool isClear, LogUpdate? logUpdate, LogGuildRaid? logGuildRaid) =>
        client.SendAsync(GuildApi.ClientGuildRaidResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogGuildRaid = logGuildRaid });

    /// <summary>
    /// Three of the five numbers are long ids that the compiler cannot tell apart, so callers
    /// should name their arguments.
    /// </summary>
    public Task<bool> ClientGuildWarPrepareAsync(
        LogInit? logInit, long guildId, int attackCount, long defenceUserId, long defenceGuildId, int defenceRank) =>
        client.SendAsync(GuildApi.ClientGuildWarPrepare, new()
        {
            LogInit = logInit,
            GuildId = guildId,
            AttackCount = attackCount,
            DefenceUserId = defenceUserId,
            DefenceGuildId = defenceGuildId,
            DefenceRank = defenceRank,
        });

    public Task<bool> ClientGuildWarUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(GuildApi.ClientGuildWarUpdate, new() { LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientGuildWarResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(GuildApi.ClientGuildWarResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogEnemy = logEnemy });
}
