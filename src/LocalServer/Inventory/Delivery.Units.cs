using QvApiModels.Common;
using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable.Tables;

namespace LocalServer.Inventory;

/// <content>Heroes, helpers and costumes, of which a player has one each. Further copies turn into something else.</content>
internal sealed partial class Delivery
{
    private void GiveHeroes(UnitData unit, long count)
    {
        if (Player.Heroes.FindByUnit(unit.Id) == null)
        {
            RewardItem entry = Add(Book(TransactionItemType.Hero, unit.Id, 1));
            entry.TotalAcquiredCount = 1;
            HeroInventoryUnitWithCostume hero = Player.Heroes.Add(unit);
            entry.SlotId = hero.Id;
            ShowCostume(Player.Heroes.FindCostume(hero.CostumeMetaId)!);
            count--;
        }

        if (count == 0) return;
        ItemData left = Tables.ItemRepository.GetOrThrow(Logics.Growth.GetPromotionItemId(unit));
        foreach (RewardItem entry in GiveItem(left.Id, count * Math.Max(1, left.LegendPieceCount))) InPlaceOf(TransactionItemType.Hero, unit.Id, entry);
    }

    private void GiveHelpers(HelperData helper, long count)
    {
        if (!Player.Heroes.HasHelper(helper.Id))
        {
            Add(Book(TransactionItemType.Helper, helper.Id, 1)).TotalAcquiredCount = 1;
            Player.Heroes.AddHelper(helper.Id);
            count--;
        }

        if (count > 0) InPlaceOf(TransactionItemType.Helper, helper.Id, GiveCurrency(helper.GetCurrencyId, count * helper.Value));
    }

    private void GiveCostume(UnitCostumeData costume, long count)
    {
        if (Player.Heroes.FindCostume(costume.Id) == null)
        {
            ShowCostume(Player.Heroes.AddCostume(costume));
            count--;
        }

        long worth = count * (Tables.ItemRepository.Get(costume.ItemId)?.Value ?? 0);
        if (worth > 0) InPlaceOf(TransactionItemType.HeroCostume, costume.Id, GiveCurrency(Currencies.Mileage, worth));
    }

    /// <summary>A new hero's usual clothes are listed too: from the list the client learns what the hero wears.</summary>
    private void ShowCostume(HeroInventoryCostume owned)
    {
        RewardItem entry = Add(Book(TransactionItemType.HeroCostume, owned.CostumeMetaId, 1));
        (entry.SlotId, entry.EquippedSlotId, entry.TotalAcquiredCount) = (owned.Id, owned.HeroSlotId, 1);
    }

    private static RewardItem InPlaceOf(TransactionItemType type, int id, RewardItem entry)
    {
        (entry.ReasonType, entry.ReasonMetaId) = (type, id);
        return entry;
    }
}
