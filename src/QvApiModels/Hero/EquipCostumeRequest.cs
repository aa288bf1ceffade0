namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/costume/equip.</summary>
public sealed class EquipCostumeRequest
{
    public long CostumeSlotId { get; set; }
    public long HeroSlotId { get; set; }
}
