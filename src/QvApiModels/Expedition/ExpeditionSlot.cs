using QvApiModels.Expedition.Enums;

namespace QvApiModels.Expedition;

/// <summary>A mission on offer or under way. All times of expeditions are Unix seconds.</summary>
public sealed class ExpeditionSlot
{
    public int SlotId { get; set; }
    public ExpeditionState State { get; set; }
    public long ResetExpireTime { get; set; }
    public long ExpeditionExpireTime { get; set; }
    public int ExpeditionMetaId { get; set; }
    public List<int>? ExpeditionBonusConditionMetaIds { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }

    public List<int>? Helpers { get; set; }
}
