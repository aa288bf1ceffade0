/*
 * Settles a pending passive skill draw for one equipment piece of a hero, with SelectNew choosing
 * between the drawn skill and the present one.
 */
namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/confirm-equip-passive-skill.</summary>
public sealed class ConfirmEquipPassiveSkillRequest
{
    public long SlotId { get; set; }
    public EquipPosition EquipPosition { get; set; }
    public bool SelectNew { get; set; }
}
