using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.FleaMarkets;

/// <summary>Something that the market brings, and how much of it.</summary>
public sealed class EarningCell : ContentViewBase
{
    [Bind] private UICurrencyIcon _icon;
    [Bind] private Text _amount;

    /// <summary>Shows as many as there are cells for, and hides the cells that are left.</summary>
    public static void Show(EarningCell[] cells, IReadOnlyList<(int CurrencyId, string Amount)> earnings)
    {
        Slots.Fill(cells, earnings, static (cell, earning) =>
        {
            cell._icon.SetIcon(earning.CurrencyId, UICurrencyIcon.CurrencyIconSize.Small, TooltipPivotType.Up);
            cell._amount.Value = earning.Amount;
        });
    }

    /// <summary>What customers leave. Nobody knows before what it is.</summary>
    public void ShowGifts()
    {
        GameObject.SetActive(true);
        _icon.SetIcon(
            "fastautoreward_customergift_10m", "FleaMarket_Reward_Gift_From_Customer", "FleaMarket_Reward_Gift_From_Customer_Desc",
            UICurrencyIcon.CurrencyIconSize.Small, TooltipPivotType.Up);
        _amount.Value = "???";
    }
}
