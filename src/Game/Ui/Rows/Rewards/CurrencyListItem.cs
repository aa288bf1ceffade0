using Game.Data;
using Game.Services.Texts;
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
        if (data.CurrencyData == null && data.ItemData == null)
        {
            ShowNothing();
            return;
        }

        var item = data.ItemData;
        ShowThing(AtlasService.GetCurrencyLargeIcon(data.MetaId), item == null ? null : AtlasService.GetItemFrame(item.ItemGrade), item);
        ShowCount(data.Amount);
    }

    /// <summary>Money, or energy of any kind.</summary>
    public sealed class CurrencyListItemData(int index, int currencyId, int amount, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
        : RewardListItem.RewardListItemData(index, RewardListItem.RewardType.Currency, currencyId, amount, FindItem(currencyId), reasonType, reasonId)
    {
        /// <summary>Null for most kinds of energy.</summary>
        public CurrencyData? CurrencyData { get; } = MetaTableManager.CurrencyRepository.Get(currencyId);

        public override string GetName() => ApDataManager.GetWords(MetaId) is var (name, _) ? LocalText.GetString(name) : base.GetName();

        public override string GetDesc() => ApDataManager.GetWords(MetaId) is var (_, desc) ? LocalText.GetString(desc) : base.GetDesc();

        private static ItemData? FindItem(int currencyId) => MetaTableManager.ItemRepository.Get(
            MetaTableManager.ApCurrencyRepository.Get(currencyId)?.ItemId ?? MetaTableManager.CurrencyRepository.GetItemId(currencyId));
    }
}
