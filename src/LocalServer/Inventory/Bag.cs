namespace LocalServer.Inventory;

/// <summary>Tells what a player has. It changes only by <see cref="Player.Pay(QvApiModels.Inventory.Private.TransactionReason, IEnumerable{Goods})"/> and <see cref="Player.Grant"/>.</summary>
internal sealed class Bag(Player player)
{
    private readonly BagState _state = player.State<BagState>();

    public IReadOnlyDictionary<int, Stack> CurrencyStacks => _state.Currencies;

    public IReadOnlyDictionary<int, Stack> ItemStacks => _state.Items;

    public long Currency(int id) => id == Currencies.Diamonds
        ? Currency(Currencies.FreeDiamonds) + Currency(Currencies.BoughtDiamonds)
        : _state.Currencies.GetValueOrDefault(id)?.Count ?? 0;

    public long Item(int id) => _state.Items.GetValueOrDefault(id)?.Count ?? 0;

    /// <summary>All that the player ever got of an item, spent or not.</summary>
    public long ItemsAcquired(int id) => _state.Items.GetValueOrDefault(id)?.Acquired ?? 0;

    /// <summary>The id of the item in a slot, or 0.</summary>
    public int ItemInSlot(long slotId) => _state.Items.FirstOrDefault(stack => stack.Value.SlotId == slotId).Key;
}
