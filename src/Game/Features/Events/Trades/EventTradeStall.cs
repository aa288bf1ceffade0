using Game.Data;
using Game.Ui;
using QvApiModels.Event;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using Goods = Game.Ui.Rows.Events.EventTradeShopListItem.ItemData;
using Sold = Game.Ui.Rows.Events.EventTradeShopListItem.BuyState;

namespace Game.Features.Events.Trades;

/// <summary>The stall of an event, where its coins are swapped. Only the server knows how much the player has had.</summary>
public sealed class EventTradeStall : ContentBase
{

    /// <summary>In the order of their places.</summary>
    public List<Goods> Items { get; private set; } = [];

    /// <summary>Looks what is left, and then goes there.</summary>
    public void OnTradeShopView(EventInfoData info, Action done) => NetworkHandler.Event.GetUserTradeShopAsync(info.MetaData!.GroupNum, answer =>
    {
        if (IsGone) return;
        SetTradeShopData(info.MetaData, answer.EventTradeShopProducts);
        done();
    });

    /// <summary>Asks whether something is worth its price.</summary>
    /// <param name="goods">What the player would like.</param>
    /// <param name="done">After it was swapped.</param>
    public void OnTradeShopBuyPopup(Goods goods, Action done)
    {
        var row = goods.MetaData;
        if (goods.BuyState == Sold.Done) ToastManager.ShowSystemMsgStringId("Event_Trade_Exceed");
        else if (goods.RewardData != null) PopupManager.OpenShopBuyInfoPopup(goods.RewardData, RewardType.Currency, row.TradeCurrencyId, row.TradeAmount, () => Trade(goods, done));
    }

    internal void SetTradeShopData(EventData row, List<EventTradeShopProduct>? sold)
    {
        Items = [.. (MetaTableManager.EventTradeShopRepository.GetGroupDatas(row.TradeShopGroupNum) ?? [])
            .Select((article, index) => new Goods(article, sold?.Find(product => product.MetaId == article.Id)?.Count ?? 0, index))];
    }

    private void Trade(Goods goods, Action done) => NetworkHandler.Event.TradeAsync(goods.MetaData.GroupNum, goods.MetaData.Id, answer =>
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        goods.UpdateData(answer.Count);
        if (IsGone) return;
        done();
        if (answer.Acquires is { Count: > 0 }) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(answer.Acquires));
    });
}
