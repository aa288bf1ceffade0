namespace QvApiModels.Hero;

public sealed class HeroInventoryCostume
{
    public long Id { get; set; }
    public int CostumeMetaId { get; set; }
    public long HeroSlotId { get; set; }
}
