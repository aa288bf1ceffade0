/*
 * Shows a portrait and a small sign for hero or helper, both chosen by the type of the diary
 * entry.
 */
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Widgets;

/// <summary>Who an entry of an expedition's diary is about.</summary>
public sealed class ExpeditionDiaryIcon : ContentViewBase
{
    [Bind] private Image _imgThumbnail;
    [Bind] private Image _imgIcon;

    /// <param name="iconMetaId">A hero of the expedition, for entries that are about nobody in particular.</param>
    public void UpdateView(ExpeditionDiaryData diary, int iconMetaId)
    {
        // The type decides in which table the reference id is looked up: a helper's or a hero's.
        // For other types the id is not read, and the given hero stands in.
        if (diary.DiaryType == DiaryType.Helper) UpdateHelperIcon(diary.TypeReferenceId);
        else UpdateHeroIcon(diary.DiaryType == DiaryType.Hero ? diary.TypeReferenceId : iconMetaId);
    }

    public void UpdateHeroIcon(int unitMetaId)
    {
        // An id that the table does not know clears the portrait, so that none stays from an
        // earlier entry; the sign is set all the same.
        _imgThumbnail.Sprite = MetaTableManager.UnitRepository.Get(unitMetaId) is { } hero ? AtlasService.GetUnitThumbnail(hero.ResourceId, ResourceType.Illust) : null;
        _imgIcon.Sprite = AtlasService.GetCommon("common_i_hero");
    }

    private void UpdateHelperIcon(int helperId)
    {
        _imgThumbnail.Sprite = MetaTableManager.HelperRepository.Get(helperId) is { } helper ? AtlasService.GetHelperThumbnail(helper.ResourceId, ResourceType.Illust) : null;
        _imgIcon.Sprite = AtlasService.GetCommon("common_i_helper");
    }
}
