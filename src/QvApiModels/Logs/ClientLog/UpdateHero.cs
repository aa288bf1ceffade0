namespace QvApiModels.Logs.ClientLog;

public sealed class UpdateHero
{
    public string Prefix = "Turn_Hero";

    public int MetaId { get; set; }
    public int Level { get; set; }
    public int[]? SkillLevels { get; set; }
    public int[]? EquipLevels { get; set; }
    public long StartHp { get; set; }
    public long EndHp { get; set; }
    public long StartMp { get; set; }
    public int EndMp { get; set; }
    public long TotalDamage { get; set; }
    public long SkillDamage { get; set; }
    public long Healing { get; set; }
    public int SkillHitCnt { get; set; }
    public long TakeDamage { get; set; }
    public long TotalTakeDamage { get; set; }
    public long TakeDeltaHp { get; set; }
    public long TakeDeltaShield { get; set; }
    public long HpRecovery { get; set; }
    public long ManaRecovery { get; set; }
    public int ActiveSkillUse { get; set; }
    public int DeadCount { get; set; }
    public int DodgeCount { get; set; }
    public int TotalDodgeCount { get; set; }
    public int AbuseDodgeCount { get; set; }
}
