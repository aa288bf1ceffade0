/*
 * Sets side by side the fields that GuildRaidInitRequest and GuildRaidUpdateRequest carry apart;
 * MonsterId and MonsterLevel are in both but appear once here, and the update's IsClear has no
 * column.
 */
using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerGuildRaidLog : AdminLogBase
{
    public long Cycle { get; set; }
    public long GuildId { get; set; }
    public long AttackCount { get; set; }
    public int TurnCount { get; set; }
    public int RaidBossId { get; set; }
    public int RaidBossLevel { get; set; }
    public int MonsterId { get; set; }
    public int MonsterLevel { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    public long AdditiveDamageF2 { get; set; }
}
