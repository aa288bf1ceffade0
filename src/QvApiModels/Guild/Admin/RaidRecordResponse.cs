/*
 * Sums up a raid cycle for a whole guild.
 */
namespace QvApiModels.Guild.Admin;

/// <summary>Travels in <see cref="AdminGuildRaidResponse"/> and <see cref="AdminCycleRaidResponse"/>.</summary>
public sealed class RaidRecordResponse
{
    public long GuildId { get; set; }
    public long Cycle { get; set; }
    public int RaidBossId { get; set; }
    public int RaidBossLevel { get; set; }
    public int AttackCount { get; set; }
    /// <summary>
    /// Set by whoever fills the record, not computed as in RaidHistoryResponse.
    /// </summary>
    public long TotalDamage { get; set; }
    public int AdditiveDamageF2 { get; set; }
    /// <summary>
    /// A set, so a user id appears once however often it is added.
    /// </summary>
    public HashSet<long>? Participants { get; set; }
}
