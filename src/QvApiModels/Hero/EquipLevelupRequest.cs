namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/equip-levelup.</summary>
public sealed class EquipLevelupRequest
{
    public long SlotId { get; set; }
    public EquipPosition EquipPosition { get; set; }
}
