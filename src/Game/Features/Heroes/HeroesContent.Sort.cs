using Game.Data;
using Game.Stories;
using Game.Ui;
using Game.Ui.Rows.Heroes;
using static Game.Data.SortDropdownDataManager;

namespace Game.Features.Heroes;

/// <content>The order of the lists. Whom the player has comes first, and among those who is new.</content>
public sealed partial class HeroesContent
{
    /// <param name="index">A <see cref="HeroSortType"/>; any other leaves the order.</param>
    public void UpdateHeroSort(int index, bool isDescending)
    {
        if (Game.Shell.GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame))
        {
            TutorialOrderByHeroId();
            return;
        }

        var type = (HeroSortType)index;
        DataManager.SortDropdown.SetHeroSortType(type, true);
        DataManager.SortDropdown.SetHeroDescending(isDescending, true);
        if (type is < HeroSortType.Power or > HeroSortType.Name) return;
        var sorted = HeroDatas.OrderByDescending(static hero => hero.ListItemData.IsAcquiredHero).ThenByDescending(static hero => hero.ListItemData.IsNew);
        sorted = type != HeroSortType.Name ? sorted.ThenBySortType(static hero => hero.ListItemData, type, isDescending)
            : isDescending ? sorted.ThenByDescending(static hero => UIUtils.GetNameKey(hero.ListItemData.Name), StringComparer.Ordinal)
            : sorted.ThenBy(static hero => UIUtils.GetNameKey(hero.ListItemData.Name), StringComparer.Ordinal);
        if (type is HeroSortType.Level or HeroSortType.Grade) sorted = sorted.ThenBySortType(static hero => hero.ListItemData, HeroSortType.Power, isDescending);
        Keep(sorted.ThenByDescending(static hero => hero.ListItemData.UnitData!.Id));
    }

    /// <summary>A lesson that points at the first hero finds the right one there.</summary>
    public void TutorialOrderByHeroId() => Keep(HeroDatas
        .OrderByDescending(static hero => hero.ListItemData.IsAcquiredHero)
        .ThenByDescending(hero => hero.ListItemData.UnitData!.Id == _tutorialFirstSlotUnitId)
        .ThenBy(static hero => hero.ListItemData.UnitData!.Id));

    /// <inheritdoc cref="UpdateHeroSort"/>
    public void UpdateHelperSort(int index, bool isDescending)
    {
        DataManager.SortDropdown.SetHelperSortType((HelperSortType)index, true);
        DataManager.SortDropdown.SetHelperDescending(isDescending, true);
        if (index != (int)HelperSortType.Grade) return;
        var sorted = HelperDatas.OrderByDescending(static helper => helper.ListItemData.IsAcquiredHelper).ThenByDescending(static helper => helper.ListItemData.IsNew);
        sorted = isDescending ? sorted.ThenByDescending(static helper => helper.ListItemData.Grade) : sorted.ThenBy(static helper => helper.ListItemData.Grade);
        HelperDatas = [.. sorted.ThenByDescending(static helper => helper.ListItemData.HelperId)];
        for (int i = 0; i < HelperDatas.Count; i++) HelperDatas[i].ListItemData.Index = i;
    }

    private void Keep(IEnumerable<HeroData> sorted)
    {
        HeroDatas = [.. sorted];
        for (int i = 0; i < HeroDatas.Count; i++) HeroDatas[i].ListItemData.Index = i;
    }
}
