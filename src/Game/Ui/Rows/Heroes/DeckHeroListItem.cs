/*
 * Shows a hero in the selection list: an inner HeroListItem draws the hero, and the base class
 * adds the marks that keep them out of the troop. UpdateView fills the inner row and then the
 * marks, while a long press raises ClickPressEvent with the current record.
 */
using Game.Ui.Widgets;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Heroes;

/// <summary>A hero in the list from which a troop is chosen. Held, it tells more about itself.</summary>
public sealed class DeckHeroListItem : DeckHeroItem
{
    [Bind] private HeroListItem _heroListItem;
    [Bind] private GameObject _goSelect;
    [Bind] private LongPress _press;

    [NotInLayout]
    public Action<ListItemData>? ClickPressEvent { get; set; }

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not DeckHeroListItemData data) return;
        _goSelect.SetActive(data.IsSelected);
        _heroListItem.UpdateView(data.HeroListItemData);
        // Comes after the inner row is filled, so that the grey decided by the marks is laid over
        // a freshly drawn hero.
        ShowMarks(data);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _press.Changed += (isHeld, _) => OnClick_Press(isHeld);
    }

    protected override void ShowGrayScale(ItemData data)
    {
        // Also reached from the base class when a rest ends. Without a unit row there is no colour
        // or grade to draw with, and the look stays as it is.
        if (data is DeckHeroListItemData { HeroListItemData.UnitData: { } unit }) _heroListItem.SetGrayScale(data.IsGrayScale(), unit.ColorType, unit.BirthGrade);
    }

    private void OnClick_Press(bool isHeld)
    {
        // Only the start of a hold counts; the release raises nothing.
        if (isHeld && Data != null) ClickPressEvent?.Invoke(Data);
    }

    public sealed class DeckHeroListItemData(HeroInventoryUnitWithCostume hero, int index) : ItemData(hero.Id, hero.UnitMetaId, index)
    {
        public HeroListItem.HeroListItemData HeroListItemData { get; } = new(hero, DataManager.Hero.GetUnitPower(hero.UnitMetaId), index);

        /// <summary>In the troop.</summary>
        public bool IsSelected { get; set; }
    }
}
