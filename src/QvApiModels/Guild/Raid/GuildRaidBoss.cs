namespace QvApiModels.Guild.Raid;

public sealed class GuildRaidBoss
{
    public int RaidBossId { get; set; }
    public int MonsterId { get; set; }
    public int RaidBossLevel { get; set; }
    public int MonsterLevel { get; set; }
    public long CurrentHp { get; set; }
    public long MaxHp { get; set; }
    public int AdditiveDamageF2 { get; set; }
}
