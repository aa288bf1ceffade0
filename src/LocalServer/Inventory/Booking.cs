using LocalServer.Storage;
using QvApiModels.Common;
using QvApiModels.Inventory.Private;

namespace LocalServer.Inventory;

/// <summary>What payments and deliveries share: no stack changes without its line in the ledger.</summary>
internal abstract class Booking(Player player, TransactionReason reason)
{
    protected Player Player => player;

    protected TransactionReason Reason => reason;

    protected RewardItem ChangeStack(TransactionItemType type, int id, long change)
    {
        BagState bag = player.State<BagState>();
        Dictionary<int, Stack> stacks = type == TransactionItemType.Item ? bag.Items : bag.Currencies;
        if (!stacks.TryGetValue(id, out Stack? stack)) stacks[id] = stack = new Stack { SlotId = player.NextSlotId() };
        // The bag shows the newest first: what had run out comes as something new.
        if (stack.Count == 0) stack.CreatedAt = player.Call.NowMs;
        stack.Count = checked(stack.Count + change);
        stack.Acquired = checked(stack.Acquired + Math.Max(change, 0));
        stack.UpdatedAt = player.Call.NowMs;
        RewardItem entry = Book(type, id, change);
        entry.SlotId = stack.SlotId;
        entry.TotalAcquiredCount = stack.Acquired;
        return entry;
    }

    protected RewardItem Book(TransactionItemType type, int id, long change)
    {
        player.Call.Changes.Ledger.Add(new LedgerLine(player.Id, player.Call.NowMs, reason, type, id, change));
        return new RewardItem { Type = type, MetaId = id, Amount = Math.Abs(change) };
    }
}
