using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Packages;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvApiModels.Common;
using QvCore.Logics;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;

namespace Game.Features.Shops;

/// <summary>One thing and its price. What one owns of both stands beside them.</summary>
public sealed class ShopBuyInfoPopup : Popup, IPopupFor<GoodsToBuy>
{
    [Bind] private Text _txtName;
    [Bind] private RewardListItem _rewardItem;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtHasCount;
    [Bind] private UICurrency _currency;
    [Bind] private Button _btnBuy;
    [Bind] private PackagePrice _packagePrice;
    [Bind] private Button _btnItemInfo;

    private RewardListItem.RewardListItemData? _reward;
    private Action? _doneBuy;

    private bool IsItemInfoBtn => _reward?.RewardType is Kind.Hero or Kind.HelperPortrait
        || _reward?.ItemData?.PopupType is ItemPopupType.ConsumableSelectBox or ItemPopupType.ConsumableBox;

    public Task ShowAsync(GoodsToBuy what)
    {
        Show(what.Reward, what.DoneBuy);
        _currency.SetData(what.PriceId, what.PriceType);
        _packagePrice.Show(what.PriceType, what.PriceId, what.PriceAmount);
        _btnBuy.LooksEnabled = DataManager.Inventory.HasEnoughPrice(what.PriceType, what.PriceId, what.PriceAmount);
        return Task.CompletedTask;
    }

    /// <summary>The same for a package, of which all things are one kind of money.</summary>
    public void UpdateView(PackageshopCellListItem.PackageshopCellListItemData cell, Action doneBuy)
    {
        if (MetaTableManager.PackageShopRepository.Get(cell.TableId) is not { } package) return;
        var products = MetaTableManager.PackageProductRepository.GetByProductListId(package.ProductListId);
        int amount = (int)products.Sum(static product => product.ProductAmount);
        if (products.Count == 0 || UIUtils.GetRewardData(products[0].ProductType, products[0].ProductId, amount, 0) is not { } reward) return;
        Show(reward, doneBuy);
        _btnItemInfo.GameObject.SetActive(false);
        _currency.SetData(products[0].ProductId, RewardType.Currency);
        _packagePrice.Show(cell.TableId);
        _btnBuy.LooksEnabled = package.PriceTypeId == 0 || DataManager.Inventory.HasEnoughCurrency(package.PriceTypeId, package.PriceAmount);
    }

    protected override void OnStarted() => _btnBuy.Clicked += OnClick_Buy;

    private void Show(RewardListItem.RewardListItemData reward, Action? doneBuy)
    {
        (_reward, _doneBuy) = (reward, doneBuy);
        _rewardItem.UpdateView(reward);
        _txtName.Value = reward.GetName();
        _txtDesc.Value = reward.GetDesc();
        _txtHasCount.Value = GetStringHasItemCount(reward);
        _btnItemInfo.GameObject.SetActive(IsItemInfoBtn);
    }

    /// <summary>A hero comes again to leave a soul stone; how often they have come tells what a further visit is good for.</summary>
    private static string GetStringHasItemCount(RewardListItem.RewardListItemData reward)
    {
        if (reward.GetSpareNotice() is { } notice) return notice;
        if (reward.RewardType != Kind.Hero || !reward.HasItem(Kind.Hero, reward.MetaId) || MetaTableManager.UnitRepository.Get(reward.MetaId) is not { LegendPieceId: 0 } unit)
            return reward.GetNotice() ?? (reward.RewardType is Kind.QuestPoint or Kind.HeroCostume or Kind.LegendPiece ? "" : reward.GetHasCount());
        var left = MetaTableManager.ItemRepository.GetOrThrow(Logics.Growth.GetPromotionItemId(unit));
        int most = MetaTableManager.ConstantRepository.GetInt(ConstantKeys.MaxSoulStoneCount_Star(MetaTableManager.ItemRepository.GetItemGrade(left.Id))) + 1;
        string owned = UIUtils.ToMonetary(DataManager.Inventory.GetHasItemCount(TransactionItemType.Hero, reward.MetaId));
        return LocalText.GetStringFormat("Shop_Popup_Hero_Notice_NotEarn", owned, most);
    }

    private void OnClick_Buy()
    {
        if (!_btnBuy.LooksEnabled)
        {
            ToastManager.ShowSystemMsgGetSystemStringId("Sys_Msg_Require_Currency");
            return;
        }

        // A second tap finds nothing to buy.
        var buy = _doneBuy;
        _doneBuy = null;
        Close();
        buy?.Invoke();
    }

    [Bind]
    private void OnClick_ItemInfo()
    {
        if (Manager == null || _reward == null) return;
        if (_reward.RewardType is Kind.Hero or Kind.HelperPortrait) Manager.OpenItemInfoPopup(_reward);
        else Manager.OpenBoxItemInfoPopup(_reward);
    }
}
