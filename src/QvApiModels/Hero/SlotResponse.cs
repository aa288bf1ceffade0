namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/.</summary>
public sealed class SlotResponse
{
    public HeroInventoryUnitWithCostume? Hero { get; set; }
}
