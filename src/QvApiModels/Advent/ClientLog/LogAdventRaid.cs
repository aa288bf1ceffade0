namespace QvApiModels.Advent.ClientLog;

public sealed class LogAdventRaid
{
    public int RaidBossId { get; set; }
    public int RaidBossListId { get; set; }
    public int RaidBossLevel { get; set; }
    public long BossHp { get; set; }
    public long BossMaxHp { get; set; }
    public long BossTakeDamage { get; set; }
    public long BossTakeDeltaHp { get; set; }
    public long BossSkillUse { get; set; }
    public long BossManaRecovery { get; set; }
}
