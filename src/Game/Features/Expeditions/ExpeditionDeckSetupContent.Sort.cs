using Game.Ui.Pages;
using Game.Ui.Rows;
using HeroCell = Game.Ui.Rows.Expeditions.ExpeditionDeckHeroListItem.ExpeditionDeckHeroListItemData;
using SortType = Game.Data.SortDropdownDataManager.ExpeditionHeroSortType;

namespace Game.Features.Expeditions;

/// <content>The order of the lists. Whoever is away stands behind all others.</content>
public sealed partial class ExpeditionDeckSetupContent
{
    public void UpdateHeroSort(int index, bool isDescending)
    {
        var type = (SortType)index;
        DataManager.SortDropdown.SetExpeditionHeroSortType(type, true);
        DataManager.SortDropdown.SetExpeditionHeroDescending(isDescending, true);
        var atHome = HeroDatas.OrderBy(static hero => hero.IsExploring);
        var sorted = (type, isDescending) switch
        {
            (SortType.Grade, true) => atHome.ThenByDescending(static hero => hero.Grade).ThenByDescending(static hero => hero.ColorType),
            (SortType.Grade, false) => atHome.ThenBy(static hero => hero.Grade).ThenBy(static hero => hero.ColorType),

            // Colours and classes have an order of their own, which begins with red and with attackers.
            (SortType.Element, true) => atHome.ThenBy(static hero => hero.ColorType),
            (SortType.Element, false) => atHome.ThenByDescending(static hero => hero.ColorType),
            (SortType.Class, true) => atHome.ThenBy(static hero => hero.ClassType),
            _ => atHome.ThenByDescending(static hero => hero.ClassType),
        };
        HeroDatas = Renumber([.. sorted.ThenByDescending(IdOf)]);
    }

    public void UpdateHelperSort(int index, bool isDescending)
    {
        DataManager.SortDropdown.SetDeckHelperSortType(PageId.ExpeditionDeckSetup, (Data.SortDropdownDataManager.HelperSortType)index, true);
        DataManager.SortDropdown.SetDeckHelperDescending(PageId.ExpeditionDeckSetup, isDescending, true);
        var atHome = HelperDatas.OrderBy(static helper => helper.IsExploring);
        var sorted = isDescending ? atHome.ThenByDescending(static helper => helper.Grade) : atHome.ThenBy(static helper => helper.Grade);
        HelperDatas = Renumber([.. sorted.ThenByDescending(static helper => helper.HelperId)]);
    }

    private static int IdOf(HeroCell hero) => hero.UnitData?.Id ?? 0;

    private static List<T> Renumber<T>(List<T> cells) where T : ListItem.ListItemData
    {
        for (int i = 0; i < cells.Count; i++) cells[i].Index = i;
        return cells;
    }
}
