/*
 * Records one hit on a guild raid boss, with the damage and the health that remains.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class GuildRaidLog
{
    public int PKey { get; set; }
    public long UserId { get; set; }
    public string? LogTxId { get; set; }
    public long GuildId { get; set; }
    public int RaidBossId { get; set; }
    public int Level { get; set; }
    /// <summary>
    /// Stored with the current amount so that a reader can work out the change: 10 before and 15
    /// now means 5 more.
    /// </summary>
    public int PrevAddPercentAmount { get; set; }
    public int CurrentAddPercentAmount { get; set; }
    public long Damage { get; set; }
    public long RemainHp { get; set; }
    public int LogType { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
