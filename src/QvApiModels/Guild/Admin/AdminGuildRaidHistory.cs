/*
 * Holds one raid history record, found by a string key, with damage kept as separate puzzle and
 * skill parts and no total.
 */
namespace QvApiModels.Guild.Admin;

/// <summary>Travels in <see cref="ModifyGuildRaidHistoryRequest"/> and <see cref="AdminGuildRaidHistoryResponse"/>.</summary>
public sealed class AdminGuildRaidHistory
{
    public string? HistoryKey { get; set; }
    /// <summary>
    /// A long here, while RaidHistoryResponse holds its count as an int.
    /// </summary>
    public long AttackCount { get; set; }
    public string? TracedId { get; set; }
    public long Cycle { get; set; }
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public int RaidBossLevel { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    public int AdditiveDamageF2 { get; set; }
    public long CreateAt { get; set; }
}
