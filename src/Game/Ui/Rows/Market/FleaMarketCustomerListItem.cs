/*
 * Shows a customer with name, stars and the signs for locked, new and VIP. The record works all of
 * this out when it is made, from the customer's row, the player's heroes and two switches that say
 * whether lock and newness matter. Show then only displays it, so a hero who joins later needs a
 * new record.
 */
using Game.Data;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Market;

/// <summary>Somebody who comes to the market.</summary>
public sealed class FleaMarketCustomerListItem : ListItem<FleaMarketCustomerListItem.FleaMarketCustomerListItemData>
{
    [Bind] private Image _img;
    [Bind] private Text _txtName;
    [Bind] private UIStarGrade _uiStarGrade;
    [Bind] private GameObject _goLock;
    [Bind] private GameObject _goNew;
    [Bind] private GameObject _goVip;
    [Bind] private GameObject _goVipDis;

    protected override void Show(FleaMarketCustomerListItemData data)
    {
        _img.Sprite = AtlasService.GetCustomerLarge(data.CustomerData.ResourceName ?? "");
        _txtName.Value = data.Name;
        _uiStarGrade.SetStarGrade(data.BirthGrade, false, 0);
        _goLock.SetActive(data.IsLock);
        // At most one of the two VIP signs is visible: a locked VIP shows _goVipDis, an unlocked
        // one _goVip, and others neither.
        _goVip.SetActive(data.IsVip && !data.IsLock);
        _goVipDis.SetActive(data.IsVip && data.IsLock);
        UpdateNewLabel(data.IsNew);
        SetUIEffectModeInGroup(data.IsLock ? UIEffectMode.GrayScale : UIEffectMode.None);
    }

    /// <summary>
    /// Lets the owner change the label without a refill. IsNew in the record stays as it is, so it
    /// has to be set as well to last.
    /// </summary>
    public void UpdateNewLabel(bool isNew) => _goNew.SetActive(isNew);

    public override void SetUIEffectModeInGroup(UIEffectMode mode = UIEffectMode.None)
    {
        base.SetUIEffectModeInGroup(mode);
        // The stars are a widget with a method of their own, so they are told separately to turn
        // grey and back along with the row.
        _uiStarGrade.SetUIEffectModeInGroup(mode);
    }

    public sealed class FleaMarketCustomerListItemData : ListItemData
    {
        public FleaMarketCustomerListItemData(int index, FleaMarketCustomerData customer, bool checksLock, bool checksNew)
        {
            (Index, CustomerData, Name) = (index, customer, LocalText.GetString(customer.StrName));
            // Uses the icon's rule, so that both views agree on who is a VIP.
            IsVip = FleaMarketCustomerIcon.IsVip(customer.CustomerType);
            // A hero id of 0 gives 0 stars, and so does an id that the unit table does not know.
            BirthGrade = customer.ReferenceHeroId < 1 ? 0 : (int)(MetaTableManager.UnitRepository.Get(customer.ReferenceHeroId)?.BirthGrade ?? 0);
            // With checksLock false nobody is locked, whether the hero has joined or not.
            IsLock = checksLock && !FleaMarketCustomerIcon.IsOwned(customer);
            IsNew = checksNew && DataManager.Hero.IsNewBadgeHero(HeroDataManager.Page.FleaMarketCustomerCollect, customer.ReferenceHeroId);
        }

        public FleaMarketCustomerData CustomerData { get; }

        public string Name { get; }

        public bool IsVip { get; }

        /// <summary>The stars of the hero who comes, 0 for townsfolk.</summary>
        public int BirthGrade { get; }

        public bool IsLock { get; }

        /// <summary>Until the player has looked.</summary>
        public bool IsNew { get; set; }
    }
}
