namespace LocalServer.Inventory;

/// <summary>A player's currencies and items, by their ids.</summary>
internal sealed class BagState
{
    public Dictionary<int, Stack> Currencies { get; set; } = [];

    public Dictionary<int, Stack> Items { get; set; } = [];
}
