using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvApiModels.Common;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;

namespace Game.Features.Shops;

/// <summary>Asks before one thing is bought: what it is, how many of it the player has, and what it costs.</summary>
public sealed class ShopBuyInfoPopup : Popup, IPopupFor<GoodsToBuy>
{
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtOwned;
    [Bind] private RewardListItem _reward;
    [Bind] private UICurrency _currency;
    [Bind] private Image _imgPrice;
    [Bind] private Text _txtPrice;
    [Bind] private Button _btnBuy;
    [Bind] private Button _btnItemInfo;
    [Bind] private Button _btnClose;

    private GoodsToBuy? _goods;

    public Task ShowAsync(GoodsToBuy what)
    {
        _goods = what;
        _btnItemInfo.GameObject.SetActive(HasMoreToTell(what.Reward));
        _currency.SetData(what.PriceId, what.PriceType);
        _reward.UpdateView(what.Reward);
        _txtName.Value = UIUtils.RemoveRichTextColor(what.Reward.GetName());
        _txtDesc.Value = what.Reward.GetDesc();
        _txtOwned.Value = GetStringHasItemCount(what.Reward);
        _imgPrice.Sprite = AtlasService.GetPriceSmallIcon(what.PriceType, what.PriceId);
        _txtPrice.Value = UIUtils.ToMonetary(what.PriceAmount);
        _btnBuy.LooksEnabled = DataManager.Inventory.HasEnoughPrice(what.PriceType, what.PriceId, (int)Math.Min(what.PriceAmount, int.MaxValue));
        return Task.CompletedTask;
    }

    protected override void OnStarted()
    {
        _btnClose.Clicked += Close;
        _btnBuy.Clicked += OnClick_Buy;
        _btnItemInfo.Clicked += OnClick_ItemInfo;
    }

    private static bool HasMoreToTell(RewardListItem.RewardListItemData reward) =>
        reward.RewardType is Kind.Hero or Kind.HelperPortrait || reward.ItemData?.PopupType is ItemPopupType.ConsumableSelectBox or ItemPopupType.ConsumableBox;

    /// <summary>A hero who is there already brings soul stones, so those are counted.</summary>
    private static string GetStringHasItemCount(RewardListItem.RewardListItemData reward)
    {
        int id = reward.MetaId;
        if (reward.RewardType != Kind.Hero || !DataManager.Hero.ContainsUnitMetaId(id) || MetaTableManager.UnitRepository.Get(id) is not { BirthGrade: not BirthGrade.Star6 } hero)
            return reward.GetHasCount();
        int most = MetaTableManager.ConstantRepository.GetInt($"MaxSoulStoneCount_{hero.BirthGrade}") + 1;
        return LocalText.GetStringFormat("Shop_Popup_Hero_Notice_NotEarn", UIUtils.ToMonetary(DataManager.Inventory.GetHasItemCount(TransactionItemType.Hero, id)), most);
    }

    private void OnClick_Buy()
    {
        if (!_btnBuy.LooksEnabled)
        {
            ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
            return;
        }

        // Whoever taps twice buys once.
        var done = _goods?.DoneBuy;
        _goods = null;
        Close();
        done?.Invoke();
    }

    private void OnClick_ItemInfo()
    {
        if (_goods is not { } goods) return;
        var popups = GameService.Instance.PopupManager;
        if (goods.Reward.RewardType is Kind.Hero or Kind.HelperPortrait) popups.OpenItemInfoPopup(goods.Reward);
        else popups.OpenBoxItemInfoPopup(goods.Reward);
    }
}
