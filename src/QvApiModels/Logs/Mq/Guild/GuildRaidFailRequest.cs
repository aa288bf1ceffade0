/*
 * Reports a failed raid attempt: who fought which boss at which level, the damage and remaining
 * health, and a percentage amount before and after.
 */
namespace QvApiModels.Logs.Mq.Guild;

/// <summary>A message of the guild service for the log queue.</summary>
public sealed class GuildRaidFailRequest : BaseGuildLog
{
    /// <summary>
    /// Only the getter is overridden, so assigning TypeCode does not change the value read from
    /// this message.
    /// </summary>
    public override int TypeCode => LogType.GUILD_RAID_FAIL;

    public long UserId { get; set; }
    public long Cycle { get; set; }
    public long GuildId { get; set; }
    public int RaidBossId { get; set; }
    public int Level { get; set; }
    public int PrevAddPercentAmount { get; set; }
    public int CurrentAddPercentAmount { get; set; }
    public long Damage { get; set; }
    public long RemainHp { get; set; }

    public override string ToString() => TextForm.WithBlanks(
        this, nameof(UserId), nameof(Cycle), nameof(GuildId), nameof(RaidBossId), nameof(Level), nameof(PrevAddPercentAmount),
        nameof(CurrentAddPercentAmount), nameof(Damage), nameof(RemainHp));
}
