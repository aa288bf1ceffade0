namespace QvApiModels.Logs.ClientLog;

public sealed class InitHero
{
    public long SlotId { get; set; }
    public int MetaId { get; set; }
    public int Level { get; set; }
    public int PromoteCount { get; set; }
    public int[]? SkillLevels { get; set; }
    public int[]? EquipLevels { get; set; }
}
