/*
 * Records raid damage for a user within a cycle and guild, keeping boss and monster identity apart
 * and splitting damage into puzzle, skill and additive parts beside the totals.
 */
namespace QvApiModels.Logs.Mq.Guild;

/// <summary>A message of the guild service for the log queue.</summary>
public sealed class GuildRaidHistoryRequest : BaseGuildLog
{
    public override int TypeCode => LogType.GUILD_RAID_HISTORY;

    public long UserId { get; set; }
    public long Cycle { get; set; }
    public long GuildId { get; set; }
    public int AttackCount { get; set; }
    public int TurnCount { get; set; }
    public int RaidBossId { get; set; }
    public int RaidBossLevel { get; set; }
    public int MonsterId { get; set; }
    public int MonsterLevel { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    /// <summary>
    /// The totals are plain settable values; nothing here derives them from the parts, so the
    /// sender must fill them in.
    /// </summary>
    public long TotalDamage { get; set; }
    public long AdditiveDamageF2 { get; set; }
    public long TotalAdditiveDamageF2 { get; set; }

    /// <summary>
    /// A newly added property must also be named here to be requested for the text.
    /// </summary>
    public override string ToString() => TextForm.WithBlanks(
        this, nameof(UserId), nameof(Cycle), nameof(GuildId), nameof(MonsterId), nameof(MonsterLevel), nameof(TurnCount), nameof(PuzzleDamage),
        nameof(SkillDamage), nameof(AdditiveDamageF2), nameof(TotalDamage), nameof(TotalAdditiveDamageF2));
}
