namespace QvApiModels.Common;

/// <summary>One thing gained or lost. The list in which it stands says which: the amount is always positive.</summary>
public sealed class RewardItem
{
    public TransactionItemType Type { get; set; }

    /// <summary>The row in the table of its kind.</summary>
    public int MetaId { get; set; }

    /// <summary>Where an item, hero or costume lies in the inventory.</summary>
    public long SlotId { get; set; }

    /// <summary>For a costume, the hero who wears it.</summary>
    public long EquippedSlotId { get; set; }

    public long Amount { get; set; }

    /// <summary>The player's running total of this thing, this amount included.</summary>
    public long TotalAcquiredCount { get; set; }

    /// <summary>What this entry stands in for, as soul stones do for a hero who is owned already.</summary>
    public TransactionItemType ReasonType { get; set; }

    public int ReasonMetaId { get; set; }
}
