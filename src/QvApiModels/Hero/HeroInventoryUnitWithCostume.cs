namespace QvApiModels.Hero;

public class HeroInventoryUnitWithCostume : HeroInventoryUnit
{
    public long CostumeId { get; set; }
    public int CostumeMetaId { get; set; }
}
