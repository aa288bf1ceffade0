/*
 * Carries the lock as a state, not as a toggle, for one equipment piece of one hero.
 */
namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/lock-equip-passive-skill.</summary>
public sealed class LockEquipPassiveSkillRequest
{
    public long SlotId { get; set; }
    public EquipPosition EquipPosition { get; set; }
    public bool Locked { get; set; }
}
