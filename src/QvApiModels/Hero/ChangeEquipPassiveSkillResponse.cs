using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/change-equip-passive-skill.</summary>
public sealed class ChangeEquipPassiveSkillResponse
{
    public long SlotId { get; set; }
    public EquipPosition EquipPosition { get; set; }
    public int NewPassiveSkillId { get; set; }

    /// <summary>Until when the drawn skill can be taken, in Unix seconds.</summary>
    public long ExpiresAtSeconds { get; set; }

    /// <summary>Unix seconds.</summary>
    public long CurrentTime { get; set; }

    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
