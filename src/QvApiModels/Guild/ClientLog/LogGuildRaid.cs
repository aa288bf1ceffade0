namespace QvApiModels.Guild.ClientLog;

public sealed class LogGuildRaid
{
    public int RaidBossLevel { get; set; }
    public int MonsterId { get; set; }
    public int MonsterLevel { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    public int AdditiveDamageF2 { get; set; }
    public long BossTakeDamage { get; set; }
    public long BossTakeDeltaHp { get; set; }
    public long BossSkillUse { get; set; }
    public long BossManaRecovery { get; set; }
}
