namespace Game.Data;

/// <summary>What the player owns, and how rewards get there.</summary>
public sealed partial class InventoryDataManager
{
}
