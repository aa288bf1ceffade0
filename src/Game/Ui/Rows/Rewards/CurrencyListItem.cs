using QvApiModels.Common;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Rewards;

/// <summary>Money of any kind.</summary>
public sealed class CurrencyListItem : SlotListItem
{
    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not CurrencyListItemData data) return;
        if (data.CurrencyData == null)
        {
            ShowNothing();
            return;
        }

        var item = data.ItemData;
        ShowThing(AtlasService.GetCurrencyLargeIcon(data.MetaId), item == null ? null : AtlasService.GetItemFrame(item.ItemGrade), item);
        ShowCount(data.Amount);
    }

    public sealed class CurrencyListItemData(int index, int currencyId, int amount, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
        : RewardListItem.RewardListItemData(
            index, RewardListItem.RewardType.Currency, currencyId, amount, MetaTableManager.ItemRepository.Get(MetaTableManager.CurrencyRepository.GetItemId(currencyId)), reasonType, reasonId)
    {
        public CurrencyData? CurrencyData { get; } = MetaTableManager.CurrencyRepository.Get(currencyId);
    }
}
