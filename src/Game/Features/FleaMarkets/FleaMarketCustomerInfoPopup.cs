using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Market;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.FleaMarkets;

/// <summary>Who that is, what they like, and what may be in their basket.</summary>
public sealed class FleaMarketCustomerInfoPopup : Popup
{
    [Bind] private FleaMarketCustomerListItem _customer;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtFavoriteGoods;
    [Bind] private RewardCells _gifts;

    public void SetData(FleaMarketCustomerData customer)
    {
        _customer.UpdateView(new FleaMarketCustomerListItem.FleaMarketCustomerListItemData(0, customer, checksLock: false, checksNew: false));
        _txtDesc.Value = LocalText.GetString(customer.StrDesc);
        _txtFavoriteGoods.Value = LocalText.GetString(customer.StrFavoriteGoods);
        _gifts.Show(GiftsOf(customer));
    }

    /// <summary>What may be in the basket, one thing for each present.</summary>
    internal static List<RewardListItem.RewardListItemData> GiftsOf(FleaMarketCustomerData? customer) =>
        [.. (customer?.GiftRewards ?? []).Select(static (gift, i) => UIUtils.GetMainRewardItemData(gift.Id, i)).OfType<RewardListItem.RewardListItemData>()];
}
