/*
 * Connects a helper row's hold events to the shared tooltip: a record opens it at the given place,
 * and null hides it. Attach assigns the handlers instead of adding them, so calling it twice does
 * no harm, but it replaces whatever was set before.
 */
using Game.Data;
using Game.Shell;
using Game.Ui.Tooltips;
using QvEngine.Drawing;

namespace Game.Ui.Rows.Helpers;

/// <summary>Explains what a helper brings along, as long as the player holds a finger on it.</summary>
public static class HelperTips
{
    private const float Width = 500;

    private static TooltipManager Tooltips => GameService.Instance.TooltipManager;

    public static void Attach(HelperListItem row)
    {
        row.ClickEventBoost = static (boost, place) =>
        {
            // A boost record without BoostData is handled like a release: there is nothing to
            // explain, so an open tooltip closes.
            if (boost?.BoostData is not { } data)
            {
                Tooltips.HideTooltip();
                return;
            }

            HelperDataManager.ShowBoostItemTooltip(data, TooltipPivotType.Down, TextAlign.Left, Width);
            Tooltips.SetPosition(place);
        };
        row.ClickEventBonus = static (block, place) =>
        {
            if (block is null)
            {
                Tooltips.HideTooltip();
                return;
            }

            HelperDataManager.ShowBonusBlockTooltip(block, TooltipPivotType.Down, TextAlign.Left, Width);
            Tooltips.SetPosition(place);
        };
    }
}
