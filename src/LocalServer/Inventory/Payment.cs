using QvApiModels.Common;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;

namespace LocalServer.Inventory;

/// <summary>Takes a price from a player.</summary>
internal sealed class Payment(Player player, TransactionReason reason, int lackCode) : Booking(player, reason)
{
    private readonly List<RewardItem> _consumes = [];

    public List<RewardItem> Take(IEnumerable<Goods> price)
    {
        foreach (Goods goods in Goods.Sorted(Player.Call.Tables, price))
        {
            switch (goods.Type)
            {
                case TransactionItemType.Currency when goods.Id == Currencies.Diamonds:
                    long free = Math.Min(goods.Count, Player.Bag.Currency(Currencies.FreeDiamonds));
                    TakeFromStack(Goods.Currency(Currencies.FreeDiamonds, free));
                    TakeFromStack(Goods.Currency(Currencies.BoughtDiamonds, goods.Count - free));
                    break;
                case TransactionItemType.Currency or TransactionItemType.Item:
                    TakeFromStack(goods);
                    break;
                case TransactionItemType.Ap:
                    TakeEnergy(goods);
                    break;
                default:
                    throw new InvalidDataException($"{goods} cannot be a price.");
            }
        }

        return _consumes;
    }

    private void TakeFromStack(Goods goods)
    {
        if (goods.Count == 0) return;
        Demand(goods, goods.Type == TransactionItemType.Item ? Player.Bag.Item(goods.Id) : Player.Bag.Currency(goods.Id));
        _consumes.Add(ChangeStack(goods.Type, goods.Id, -goods.Count));
    }

    private void TakeEnergy(Goods goods)
    {
        Demand(goods, Player.Energies.Count(goods.Id));
        Player.Energies.Change(goods.Id, -goods.Count);
        _consumes.Add(Book(goods.Type, goods.Id, -goods.Count));
        Player.Did(QuestObject.UseAp, goods.Count, goods.Id);
    }

    private void Demand(Goods goods, long held) =>
        Refusal.If(held < goods.Count, lackCode != 0 ? lackCode : QvErrorCode.ECI_INSUFFICIENT_ITEM_COUNT, $"{goods.Type} {goods.Id}: {goods.Count} needed, {held} held.");
}
