using QvApiModels.Common;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>
/// Applies what an answer says was spent and gained. What the server must be asked for anew, and the marks, follow once after a whole list.
/// </content>
public sealed partial class InventoryDataManager
{
    /// <summary>Of one answer, what was spent comes before what was gained.</summary>
    public void UpdateReward(InventoryUpdateType type, List<RewardItem>? rewards)
    {
        if (rewards == null)
        {
            Log.Warning("보상 아이템이 없습니다.");
            return;
        }

        foreach (var reward in rewards)
            if (type == InventoryUpdateType.Consume) ConsumeInventory(reward);
            else AddInventory(reward);

        foreach (var energy in rewards.Where(static reward => reward.Type == TransactionItemType.Ap).GroupBy(static reward => reward.MetaId))
            Managers.Ap.Change(energy.Key, energy.Sum(static reward => reward.Amount) * (type == InventoryUpdateType.Consume ? -1 : 1));
        if (type == InventoryUpdateType.Acquires && rewards.Exists(static reward => reward.Type == TransactionItemType.Hero))
        {
            Network.InBackground(static () => Managers.Hero.UpdateFateBuffList(null));
            UserDataManager.RequestBattlePowerTopHeroes();
        }

        OnChanged();
    }

    public void UpdateReward(InventoryUpdateType type, RewardItem reward) => UpdateReward(type, [reward]);

    private void AddInventory(RewardItem reward)
    {
        switch (reward.Type)
        {
            case TransactionItemType.Item:
                MarkInProfile(reward.MetaId);
                AddItemAmount(reward.SlotId, reward.MetaId, reward.Amount);
                break;
            case TransactionItemType.Currency:
                AddCurrencyAmount(reward.MetaId, reward.Amount);
                break;
            case TransactionItemType.Hero:
                Managers.Hero.AddHeroData(reward.SlotId, reward.MetaId, 0, 0, true);
                break;
            case TransactionItemType.HeroCostume:
                Managers.Hero.AddCostumeData(reward.SlotId, reward.MetaId, reward.EquippedSlotId, true);
                break;
            case TransactionItemType.Helper:
                Managers.Helper.AddHelper(reward.MetaId);
                break;
            case TransactionItemType.Ap or TransactionItemType.UserExp:
                break;
            default:
                Log.Warning($"A reward of the unknown kind {reward.Type} with id {reward.MetaId} was left out.");
                break;
        }
    }

    /// <summary>Titles, flags and frames wait to be looked at in the profile.</summary>
    private static void MarkInProfile(int itemId)
    {
        UserDataManager.NewItemType? kind = Tables.ItemRepository.Get(itemId)?.Category switch
        {
            ItemCategory.UserTitle => UserDataManager.NewItemType.UserTitle,
            ItemCategory.UserFlag => UserDataManager.NewItemType.UserFlag,
            ItemCategory.UserFrame => UserDataManager.NewItemType.UserFrame,
            _ => null,
        };
        if (kind is { } mark) Managers.User.AddProfileNewItem(mark, itemId);
    }

    private void AddItemAmount(long slotId, int metaId, long amount)
    {
        if (GetInventoryItemById(slotId) is { } held) held.Count += amount;
        else _items.Add(new InventoryItem { Id = slotId, ItemMetaId = metaId, Count = amount });
    }

    private void AddCurrencyAmount(int currencyId, long amount)
    {
        if (GetInventoryCurrencyByMetaId(currencyId) is { } held) held.Count += amount;
        else _currencies.Add(new InventoryCurrency { Id = currencyId, CurrencyId = currencyId, Count = amount });
        UpdateCurrencyActionEvent(currencyId);
    }

    private void ConsumeInventory(RewardItem reward)
    {
        if (reward.Type == TransactionItemType.Currency)
        {
            if (GetInventoryCurrencyByMetaId(reward.MetaId) is { } currency && (currency.Count -= reward.Amount) < 1) _currencies.Remove(currency);
            UpdateCurrencyActionEvent(reward.MetaId);
        }
        else if (reward.Type == TransactionItemType.Item)
        {
            if (GetInventoryItemById(reward.SlotId) is { } item && (item.Count -= reward.Amount) < 1) _items.Remove(item);
        }
    }
}
