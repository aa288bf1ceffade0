using Game.Data;
using Game.Ui.Widgets;

namespace Game.Ui.Rows.Packages;

/// <summary>Packages that give something each day or month call for it.</summary>
public static class PackageBadge
{
    public static BadgeCondition Of(int tableId) => tableId switch
    {
        PackageshopDataManager.MONTHLY_1_ID => BadgeCondition.Packageshop_1014,
        PackageshopDataManager.MONTHLY_2_ID => BadgeCondition.Packageshop_1015,
        PackageshopDataManager.DAILY_FREE_ID => BadgeCondition.Packageshop_DailyFree,
        _ => BadgeCondition.None,
    };
}
