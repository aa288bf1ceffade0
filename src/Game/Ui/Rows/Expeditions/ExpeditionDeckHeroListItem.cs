/*
 * Adds an away mark, a grey look and a selection mark to the common hero row. The base UpdateView
 * runs first and draws the hero; the rest is applied only to data of this kind.
 */
using Game.Ui.Rows.Heroes;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Expeditions;

/// <summary>A hero who may go on an expedition, or is on one.</summary>
public sealed class ExpeditionDeckHeroListItem : HeroListItem
{
    [Bind] private GameObject _goExploring;
    [Bind] private GameObject _goSelect;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ExpeditionDeckHeroListItemData data) return;
        _goExploring.SetActive(data.IsExploring);
        SetUIEffectModeInGroup(data.IsExploring ? UIEffectMode.GrayScale : UIEffectMode.None);
        UpdateSelect(data.IsSelect);
    }

    public void UpdateSelect(bool isSelect) => _goSelect.SetActive(isSelect);

    public sealed class ExpeditionDeckHeroListItemData(HeroInventoryUnitWithCostume hero, int power, bool isSelect, int index) : HeroListItemData(hero, power, index)
    {
        /// <summary>
        /// Looked up once, when the data is made. Data built before a party leaves or returns keeps
        /// the old answer and must be built again.
        /// </summary>
        public bool IsExploring { get; } = DataManager.Expedition.HeroMetaIds.Contains(hero.UnitMetaId);

        public bool IsSelect { get; set; } = isSelect;
    }
}
