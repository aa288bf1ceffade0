using static Game.Data.SortDropdownDataManager;

namespace Game.Ui.Rows.Heroes;

/// <summary>The orders in which the player can have lists of heroes.</summary>
public static class HeroOrder
{
    /// <summary>Sorts further by the player's choice. Colours and classes follow their own order when all else begins with the highest.</summary>
    public static IOrderedEnumerable<T> ThenBySortType<T>(this IOrderedEnumerable<T> rows, Func<T, HeroListItem.HeroListItemData> hero, HeroSortType type, bool isDescending)
    {
        return type switch
        {
            HeroSortType.Power => By(row => hero(row).Power, isDescending),
            HeroSortType.Level => By(row => hero(row).Lv, isDescending),
            HeroSortType.Grade => By(row => hero(row).Grade, isDescending),
            HeroSortType.Element => By(row => (int)hero(row).ColorType, !isDescending),
            HeroSortType.Class => By(row => (int)hero(row).ClassType, !isDescending),
            _ => rows,
        };

        IOrderedEnumerable<T> By(Func<T, int> value, bool highFirst) => highFirst ? rows.ThenByDescending(value) : rows.ThenBy(value);
    }
}
