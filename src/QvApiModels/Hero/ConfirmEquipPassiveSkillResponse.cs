/*
 * Ties the passive skill id to a hero slot and equipment piece, so the caller can update that one
 * entry.
 */
namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/confirm-equip-passive-skill.</summary>
public sealed class ConfirmEquipPassiveSkillResponse
{
    public long SlotId { get; set; }
    public EquipPosition EquipPosition { get; set; }
    public int NewPassiveSkillId { get; set; }
}
