using QvApiModels.Common;

namespace QvApiModels.FleaMarket;

public sealed class AutoCollection
{
    public long StartedAt { get; set; }
    public long CompletedAt { get; set; }
    public long ServerTime { get; set; }
    public int StageId { get; set; }
    public List<RewardItem>? AcquiresStall { get; set; }
    public Dictionary<int, List<RewardItem>>? AcquiresCustomerPublics { get; set; }
    public Dictionary<int, List<RewardItem>>? AcquiresCustomers { get; set; }
}
