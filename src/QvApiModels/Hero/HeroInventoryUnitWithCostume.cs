namespace QvApiModels.Hero;

/// <summary>A hero and the costume worn; 0 for no costume.</summary>
public class HeroInventoryUnitWithCostume : HeroInventoryUnit
{
    public long CostumeId { get; set; }
    public int CostumeMetaId { get; set; }
}
