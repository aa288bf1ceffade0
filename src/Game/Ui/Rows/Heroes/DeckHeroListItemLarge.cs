/*
 * Shows a hero in a troop place: an inner HeroListItemLarge draws the card, and the base class
 * adds the marks and the raid rest. When the rest ends while this hero is still shown, the base
 * class redraws the grey state and calls OnRested, which raises ActionDone.
 */
using QvApiModels.Hero;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Heroes;

/// <summary>A hero in a place of the troop.</summary>
public sealed class DeckHeroListItemLarge : DeckHeroItem
{
    [Bind] private HeroListItemLarge _hero;

    /// <summary>The hero has rested enough, so the troop may be ready now.</summary>
    [NotInLayout]
    public Action? ActionDone { get; set; }

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not DeckHeroListItemLargeData data) return;
        _hero.UpdateView(data.HeroListItemLargeData);
        // The card has just chosen its colours by IsAcquiredHero alone. The marks must follow, or
        // a locked hero would appear in full colour.
        ShowMarks(data);
    }

    protected override void ShowGrayScale(ItemData data)
    {
        if (data is DeckHeroListItemLargeData { HeroListItemLargeData.UnitData: { } unit }) _hero.SetGrayScale(data.IsGrayScale(), unit.ColorType, unit.BirthGrade);
    }

    protected override void OnRested() => ActionDone?.Invoke();

    public sealed class DeckHeroListItemLargeData(HeroInventoryUnitWithCostume hero, int index) : ItemData(hero.Id, hero.UnitMetaId, index)
    {
        public HeroListItemLarge.HeroListItemLargeData HeroListItemLargeData { get; } = new(hero, DataManager.Hero.GetUnitPower(hero.UnitMetaId), false, index);
    }
}
