using Game.Ui.Tooltips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>How much of one kind of money, or of one item, the player has.</summary>
public sealed class UICurrency : ContentViewBase
{
    [Bind] private UICurrencyIcon _uiCurrencyIcon;
    [Bind] private Text _txt;

    private RewardType _rewardType = RewardType.Currency;
    private int _currencyId;

    public void SetData(int currencyId, RewardType type)
    {
        (_currencyId, _rewardType) = (currencyId, type);
        _uiCurrencyIcon.SetIcon(type, currencyId, UICurrencyIcon.CurrencyIconSize.Medium, TooltipPivotType.Up);
        UpdateCount();
    }

    public void UpdateCount()
    {
        if (GameObject.ActiveSelf) _txt.Value = UIUtils.ToMonetary(DataManager.Inventory.GetAmount(_rewardType, _currencyId));
    }

    public void SetActive(bool active) => GameObject.SetActive(active);
}
