/*
 * Reports one equipment level-up as the levels before and after, so the gain is their difference,
 * along with the piece's passive skill id and the items spent and gained.
 */
using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/equip-levelup.</summary>
public sealed class EquipLevelupResponse
{
    public long SlotId { get; set; }
    public EquipPosition EquipPosition { get; set; }
    public int OriginalLevel { get; set; }
    public int NewLevel { get; set; }
    public int PassiveSkillId { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
