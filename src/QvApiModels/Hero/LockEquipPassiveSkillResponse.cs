/*
 * Returns the lock state with the hero slot and the piece, which is the index into that hero's
 * PassiveSkillLockedFlags.
 */
namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/lock-equip-passive-skill.</summary>
public sealed class LockEquipPassiveSkillResponse
{
    public long SlotId { get; set; }
    public EquipPosition EquipPosition { get; set; }
    public bool Locked { get; set; }
}
