namespace QvApiModels.Hero;

/// <summary>A costume that a player owns, and the hero it belongs to.</summary>
public sealed class HeroInventoryCostume
{
    public long Id { get; set; }
    public int CostumeMetaId { get; set; }
    public long HeroSlotId { get; set; }
}
