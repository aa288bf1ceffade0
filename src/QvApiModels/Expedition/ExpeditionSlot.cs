using QvApiModels.Expedition.Enums;

namespace QvApiModels.Expedition;

public sealed class ExpeditionSlot
{
    public int SlotId { get; set; }
    public ExpeditionState State { get; set; }
    public long ResetExpireTime { get; set; }
    public long ExpeditionExpireTime { get; set; }
    public int ExpeditionMetaId { get; set; }
    public List<int>? ExpeditionBonusConditionMetaIds { get; set; }
    public List<int>? HeroMetaIds { get; set; }
    public List<int>? Helpers { get; set; }
}
