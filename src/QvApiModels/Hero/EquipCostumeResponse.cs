namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/costume/equip.</summary>
public sealed class EquipCostumeResponse
{
    public HeroInventoryUnitWithCostume? Hero { get; set; }
    public HeroInventoryCostume? EquipCostume { get; set; }
}
