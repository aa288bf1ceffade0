/*
 * Prepares and sends the use of items that pay out flea market income at once. SetData stores the
 * stack together with the rewards that GetRewardDatas works out, and OnStartContent opens the
 * popup that reads them from Data. The popup calls OnReqItemUseFastCollectAsync with the chosen
 * count, and OnCollected passes the answer on with the view and the caller's callback.
 */
using Game.Requests;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Items;
using Game.Ui.Rows.Rewards;
using QvApiModels.FleaMarket;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Bag;

/// <summary>Uses up things that bring at once what the flea market earns in a while.</summary>
public sealed class InventoryItemUseFastAutoContent : ContentBase
{
    private const string CustomerGiftIcon = "fastautoreward_customergift_10m";
    /// <summary>
    /// These ids are compared with the currency ids in the stage's reward table, so they must match
    /// that data.
    /// </summary>
    private const int Gold = 9100000;
    private const int HeroExp = 9100001;
    private const int SoulPiece = 9100003;

    private InventoryItemUseFastAutoPopup? _view;
    private Action? _doneUse;

    public UseData? Data { get; private set; }

    public void SetData(InventoryItemListItem.InventoryItemListItemData stack, Action? doneUse)
    {
        if (stack.RewardItemData is not { ItemData: { } row } item) return;
        Data = new UseData(stack.InventoryId, item, GetRewardDatas(row));
        _doneUse = doneUse;
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.InventoryItemUseFastAuto, popup =>
    {
        _view = (InventoryItemUseFastAutoPopup)popup;
        _view.OnInitialize(this);
    });

    /// <summary>What one of them brings, by the stage at which the market began to earn.</summary>
    public static List<GetRewardData> GetRewardDatas(ItemData item)
    {
        // Without a started stage there is no reward table to read, so the list is empty.
        if (DataManager.FleaMarket.StartedCampaignData is not { } stage) return [];
        // Null means no single currency: the loop below then runs only for FastAutoRewardAll.
        int? only = item.ConsumeType switch
        {
            ConsumeType.FastAutoRewardGold => Gold,
            ConsumeType.FastAutoRewardHeroExp => HeroExp,
            ConsumeType.FastAutoRewardSoulPiece => SoulPiece,
            _ => null,
        };
        var rewards = new List<GetRewardData>();
        // A gold item keeps just the entry with id 9100000. For FastAutoRewardAll, three
        // currencies in the table give three entries, and the gift makes four.
        if (only != null || item.ConsumeType == ConsumeType.FastAutoRewardAll)
            foreach (var (id, amount) in MetaTableManager.RewardCustomRepository.GetCurrencies(stage.AutoRewardId))
                if (only == null || only == id) rewards.Add(new GetRewardData(IconOf(id), amount, false));
        // The gift has no known amount: its count stays 0, and the flag makes the popup show
        // question marks instead.
        if (item.ConsumeType is ConsumeType.FastAutoRewardAll or ConsumeType.FastAutoRewardCustomerGift) rewards.Add(new GetRewardData(CustomerGiftIcon, 0, true));
        return rewards;
    }

    public void OnReqItemUseFastCollectAsync(int count)
    {
        if (Data?.ListItemData.ItemData is not { } row) return;
        NetworkHandler.FleaMarket.ItemUseFastCollectAsync(NetworkHandler.TransactionId, Data.InventoryId, row.Id, count, OnCollected);
    }

    /// <summary>
    /// A currency or item missing from the tables gives an empty icon name instead of an exception.
    /// </summary>
    private static string IconOf(int currencyId) =>
        MetaTableManager.CurrencyRepository.Get(currencyId) is { } currency ? MetaTableManager.ItemRepository.Get(currency.ItemId)?.IconResource ?? "" : "";

    private void OnCollected(ItemUseFastAutoCollectResponse answer) => UsedItems.Take(answer.Consumes, answer.Acquires, _view, _doneUse);

    public sealed record UseData(long InventoryId, RewardListItem.RewardListItemData ListItemData, List<GetRewardData> GetRewardDatas);

    /// <param name="Count">How much the stage brings in a minute.</param>
    /// <param name="IsCustomerGift">Nobody knows what is in it before.</param>
    public sealed record GetRewardData(string IconName, int Count, bool IsCustomerGift);
}
