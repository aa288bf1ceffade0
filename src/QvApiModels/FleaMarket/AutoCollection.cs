using QvApiModels.Common;

namespace QvApiModels.FleaMarket;

/// <summary>What the main stall has gathered since it was last emptied.</summary>
public sealed class AutoCollection
{
    public long StartedAt { get; set; }

    /// <summary>When it is full and gathers no more.</summary>
    public long CompletedAt { get; set; }

    public long ServerTime { get; set; }
    public int StageId { get; set; }
    public List<RewardItem>? AcquiresStall { get; set; }

    /// <summary>Gifts of passers-by, by customer.</summary>
    public Dictionary<int, List<RewardItem>>? AcquiresCustomerPublics { get; set; }

    /// <summary>Gifts of the player's own customers, by customer.</summary>
    public Dictionary<int, List<RewardItem>>? AcquiresCustomers { get; set; }
}
