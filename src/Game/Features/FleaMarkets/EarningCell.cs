using Game.Ui;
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
        for (int i = 0; i < cells.Length; i++)
        {
            cells[i].GameObject.SetActive(i < earnings.Count);
            if (i >= earnings.Count) continue;
            cells[i]._icon.SetIcon(earnings[i].CurrencyId, UICurrencyIcon.CurrencyIconSize.Small, TooltipPivotType.Up);
            cells[i]._amount.Value = earnings[i].Amount;
        }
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
