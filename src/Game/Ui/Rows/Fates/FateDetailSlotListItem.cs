/*
 * Shows one hero of a fate as a face with a frame, a promotion count and a badge for new ones.
 * ItemData looks up the hero's table row and the player's own copy when it is built, so the slot
 * shows the state of that moment. UpdateView draws the face and then greys it if the player has no
 * such hero.
 */
using Game.Data;
using QvEngine;
using QvEngine.Layouts;
using HeroRow = QvMetaTable.Tables.UnitData;

namespace Game.Ui.Rows.Fates;

/// <summary>A hero of a fate, grey while the player has not met them.</summary>
public sealed class FateDetailSlotListItem : HeroFaceListItem
{
    [Bind] private GameObject _goNew;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        // Set before the check for a missing hero, so the badge is right on both paths.
        _goNew.SetActive(data.IsNew);
        if (data.MetaData is not { } hero)
        {
            ShowNobody();
            return;
        }

        ShowFace(hero, AtlasService.GetUnitSmallFrame(hero.ColorType, hero.BirthGrade), promoteCount: data.PromoteCount);
        SetUIEffectModeInGroup(data.IsAcquiredHero ? UIEffectMode.None : UIEffectMode.GrayScale);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(int heroId, int index)
        {
            (Index, MetaData) = (index, MetaTableManager.UnitRepository.Get(heroId));
            // Null when the player does not own the hero, which makes IsAcquiredHero false and
            // PromoteCount 0.
            var owned = DataManager.Hero.GetHeroInventoryUnitMetaId(heroId);
            (IsAcquiredHero, PromoteCount) = (owned != null, owned?.PromoteCount ?? 0);
            IsNew = DataManager.Hero.IsNewBadgeHero(HeroDataManager.Page.FateDetail, heroId);
        }

        public HeroRow? MetaData { get; }

        public bool IsAcquiredHero { get; }

        public bool IsNew { get; }

        public int PromoteCount { get; }
    }
}
