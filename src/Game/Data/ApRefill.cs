namespace Game.Data;

/// <summary>Energy in the bag.</summary>
/// <param name="Points">How much one piece gives.</param>
public sealed record ApRefill(InventoryItem Stack, int Points);
