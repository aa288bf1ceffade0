namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/change-equip-passive-skill.</summary>
public sealed class ChangeEquipPassiveSkillRequest
{
    public long SlotId { get; set; }
    public EquipPosition EquipPosition { get; set; }
}
