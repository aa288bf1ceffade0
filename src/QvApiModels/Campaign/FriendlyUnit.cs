namespace QvApiModels.Campaign;

/// <summary>A hero's figures in a server's battle statistics.</summary>
public sealed class FriendlyUnit
{
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
    public long Damage { get; set; }
    public long SkillDamage { get; set; }
    public long Recovery { get; set; }
}
