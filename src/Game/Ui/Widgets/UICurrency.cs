/*
 * Shows the icon and the owned amount of one currency or item. SetData chooses which one and
 * writes its amount at once; while the view is shown, each inventory change reads the amount anew.
 */
using Game.Ui.Tooltips;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>How much of one kind of money, or of one item, the player has. A new amount is counted up or down to.</summary>
public sealed class UICurrency : ContentViewBase
{
    [Bind] private UICurrencyIcon _uiCurrencyIcon;
    [Bind] private CountingText _txt;

    private RewardType _rewardType = RewardType.Currency;
    private int _currencyId;

    public void SetData(int currencyId, RewardType type)
    {
        (_currencyId, _rewardType) = (currencyId, type);
        _uiCurrencyIcon.SetIcon(type, currencyId, UICurrencyIcon.CurrencyIconSize.Medium, TooltipPivotType.Up);
        _txt.Format = UIUtils.ToMonetary;
        // Jump sets the number without counting, as the old one may belong to another currency.
        _txt.Jump(Amount());
    }

    public void SetActive(bool active) => GameObject.SetActive(active);

    protected override void OnShown()
    {
        DataManager.Inventory.ChangedInventory += UpdateCount;
        UpdateCount();
    }

    protected override void OnHidden() => DataManager.Inventory.ChangedInventory -= UpdateCount;

    private void UpdateCount()
    {
        // OnShown can come before SetData; with the id still 0 there is nothing to look up.
        if (_currencyId != 0) _txt.Value = Amount();
    }

    private long Amount() => DataManager.Inventory.GetAmount(_rewardType, _currencyId);
}
