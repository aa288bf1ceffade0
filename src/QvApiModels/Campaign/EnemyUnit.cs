namespace QvApiModels.Campaign;

/// <summary>An enemy's figures in a server's battle statistics.</summary>
public sealed class EnemyUnit
{
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
    public long Damage { get; set; }
    public long SkillDamage { get; set; }
    public long Recovery { get; set; }
}
