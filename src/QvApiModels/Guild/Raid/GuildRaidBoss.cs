namespace QvApiModels.Guild.Raid;

/// <summary>The boss as a battle finds it.</summary>
public sealed class GuildRaidBoss
{
    public int RaidBossId { get; set; }
    public int MonsterId { get; set; }
    public int RaidBossLevel { get; set; }
    public int MonsterLevel { get; set; }
    public long CurrentHp { get; set; }
    public long MaxHp { get; set; }

    /// <summary>The guild's damage bonus, in hundredths of a percent.</summary>
    public int AdditiveDamageF2 { get; set; }
}
