/*
 * Reports raid damage for one user of a guild and derives the total from its two parts.
 */
namespace QvApiModels.Guild.Admin;

/// <summary>Travels in <see cref="AdminGuildRaidResponse"/>.</summary>
public sealed class RaidHistoryResponse
{
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    public int RaidBossLevel { get; set; }
    public int AdditiveDamageF2 { get; set; }
    public int AttackCount { get; set; }

    /// <summary>
    /// Computed on each read and has no setter: 300 and 200 give 500.
    /// </summary>
    public long TotalDamage => PuzzleDamage + SkillDamage;
}
