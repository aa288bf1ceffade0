using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Inventory;

/// <summary>Using up items: refills and pouches, boxes that draw their contents, and boxes that let the player choose.</summary>
internal sealed class ItemUseFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(InventoryApi.Use, Use);
        routes.Map(InventoryApi.UseConsumableBox, OpenBoxes);
        routes.Map(InventoryApi.UseConsumableSelectBox, ChooseFromBoxes);
    }

    private static ItemUseResponse Use(Call call, UseRequest request)
    {
        ItemData item = ItemIn(call, request.SlotId, request.Count, int.MaxValue);
        Refusal.Unless(item.ConsumeType is ConsumeType.GetCurrency or ConsumeType.GetApCurrency, QvErrorCode.ECI_UNKNOWN_ITEM_CONSUME_TYPE);
        return Exchange(call, TransactionReason.InventoryItemUse, item, request.Count, [Goods.Currency(item.GetCurrencyId, (long)item.Value * request.Count)]);
    }

    private static ItemUseResponse OpenBoxes(Call call, UseConsumableBoxRequest request)
    {
        ItemData box = ItemIn(call, request.SlotId, request.Count, call.Tables.ConstantRepository.GetInt(ConstantKeys.ConsumableBoxMaxUseCount));
        Refusal.Unless(box.PopupType == ItemPopupType.ConsumableBox, QvErrorCode.ECI_ITEM_TYPE_MISMATCH);
        IReadOnlyList<ConsumableBoxData> entries = call.Tables.ConsumableBoxRepository.Get(box.Id);
        IEnumerable<Goods> contents = Enumerable.Range(0, request.Count).SelectMany(_ => Draw(entries, call.Dice))
            .Select(entry => Goods.Of(entry.RewardType, entry.RewardId, entry.RewardCount));
        return Exchange(call, TransactionReason.InventoryBoxUse, box, request.Count, contents);
    }

    private static List<ConsumableBoxData> Draw(IReadOnlyList<ConsumableBoxData> entries, Dice dice)
    {
        List<ConsumableBoxData> won = [.. entries.Where(entry => entry.Type == ConsumableBoxPickType.Fix)];
        List<ConsumableBoxData> urn = [.. entries.Except(won)];
        for (int draw = 0; draw < entries[0].RandomPickCount && urn.Count > 0; draw++)
        {
            ConsumableBoxData drawn = dice.Pick(urn, entry => entry.RewardRate);
            if (drawn.Type == ConsumableBoxPickType.RandomNonRestoreExtract) urn.Remove(drawn);
            won.Add(drawn);
        }

        return won;
    }

    private static ItemUseResponse ChooseFromBoxes(Call call, UseConsumableSelectBoxRequest request)
    {
        ItemData box = ItemIn(call, request.SlotId, request.Count, call.Tables.ConstantRepository.GetInt(ConstantKeys.ConsumableSelectBoxMaxUseCount));
        Refusal.Unless(box.PopupType == ItemPopupType.ConsumableSelectBox, QvErrorCode.ECI_ITEM_TYPE_MISMATCH);
        List<int> wishes = request.SelectionList ?? [];
        List<ConsumableSelectData> chosen = [.. call.Tables.ConsumableSelectRepository.Get(box.Id).Where(choice => wishes.Contains(choice.RewardNum))];
        Refusal.Unless(chosen.Count == wishes.Count && chosen.Count == call.Tables.ConsumableSelectRepository.GetSelectNum(box.Id),
            QvErrorCode.EC_INVALID_REQUEST, "The box does not offer this choice.");
        IEnumerable<Goods> contents = chosen.Select(choice => Goods.Of(choice.Type, choice.RewardId, (long)choice.RewardAmount * request.Count));
        return Exchange(call, TransactionReason.InventorySelectBoxUse, box, request.Count, contents);
    }

    private static ItemData ItemIn(Call call, long slotId, int count, int most)
    {
        Refusal.If(count < 1 || count > most, QvErrorCode.ECI_INVALID_COUNT);
        return call.Tables.ItemRepository.Get(call.Player.Bag.ItemInSlot(slotId)) ?? throw new Refusal(QvErrorCode.ECI_INVALID_SLOT_ID);
    }

    private static ItemUseResponse Exchange(Call call, TransactionReason reason, ItemData item, int count, IEnumerable<Goods> contents)
    {
        List<RewardItem> paid = call.Player.Pay(reason, Goods.Item(item.Id, count));
        call.Player.Did(QuestObject.InventoryItemUse, count, item.Id);
        return new ItemUseResponse { Consumes = paid, Acquires = call.Player.Grant(reason, contents).All };
    }
}
