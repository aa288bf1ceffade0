using System.Globalization;
using Game.Ui;
using Game.Ui.Rows.Heroes;
using Game.Ui.Rows.Rewards;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvValues;

namespace Game.Features.Heroes;

/// <summary>A hero before and after a reset, what comes back, and what that costs.</summary>
public sealed class InitializationHeroInfoBoard : ContentViewBase
{
    [Bind] private ResetHeroListItem _before;
    [Bind] private ResetHeroListItem _after;
    [Bind] private GameObject _goBeforeGear;
    [Bind] private GameObject _goAfterGear;
    [Bind] private EquipListItem[] _beforeGear;
    [Bind] private EquipListItem[] _afterGear;
    [Bind] private RewardCells _refund;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnConfirm;
    [Bind] private GameObject _goCost;
    [Bind] private Image _imgCost;
    [Bind] private Text _txtCost;
    [Bind] private Color _usualColor;
    [Bind] private Color _resetColor;

    public void SetKeys(Action cancel, Action confirm)
    {
        _btnCancel.SetClick(cancel);
        _btnConfirm.SetClick(confirm);
    }

    public void UpdateView(InitializationHeroContent content)
    {
        if (content.Selected is not { HeroData: var hero } || content.GetReset(hero) is not { } reset) return;
        var after = content.GetAfter(hero);
        _before.UpdateView(new ResetHeroListItem.ResetHeroListItemData(hero, 0));
        _after.UpdateView(after);
        bool isGear = content.Type == InitializationType.Equipment;
        _goBeforeGear.SetActive(isGear);
        _goAfterGear.SetActive(isGear);
        ShowGear(_beforeGear, hero);
        ShowGear(_afterGear, after.HeroData);
        for (int i = 0; i < _afterGear.Length; i++) _afterGear[i].SetReinforceCountColor(hero.EquipLevels?[i] > 0 ? _resetColor : _usualColor);
        var refund = reset.Refund.Select(static (price, i) => UIUtils.GetRewardData(price.Type, price.Id, (int)Math.Min(price.Amount, int.MaxValue), i));
        _refund.Show([.. refund.OfType<RewardListItem.RewardListItemData>()]);
        _goCost.SetActive(reset.Fee.Amount > 0);
        _imgCost.Sprite = AtlasService.GetPriceSmallIcon(reset.Fee.Type, reset.Fee.Id);
        _txtCost.Value = reset.Fee.Amount.ToString(CultureInfo.InvariantCulture);
    }

    private static void ShowGear(EquipListItem[] marks, HeroInventoryUnitWithCostume hero)
    {
        var pieces = new HeroListItemLarge.HeroListItemLargeData(hero, 0, false, 0).EquipListItemDatas;
        for (int i = 0; i < marks.Length; i++)
        {
            marks[i].UpdateView(pieces[i]);
            // Elsewhere plain pieces have no number. Here it tells what becomes of them.
            marks[i].SetActiveReinforceCount(true);
        }
    }
}
