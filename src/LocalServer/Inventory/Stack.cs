namespace LocalServer.Inventory;

/// <summary>All that a player has of one item or currency. An empty stack stays, so that its slot id does.</summary>
internal sealed class Stack
{
    public long SlotId { get; set; }

    public long Count { get; set; }

    /// <summary>All that ever came in.</summary>
    public long Acquired { get; set; }

    public long CreatedAt { get; set; }

    public long UpdatedAt { get; set; }
}
