/*
 * Shows a speaker's picture and name and, if the layout has room for it, their line. The sub data
 * names its speaker by a reference type and an id, which UpdateView resolves to a hero or a
 * helper.
 */
using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;

namespace Game.Ui.Rows.Events;

/// <summary>Who speaks, and what they say.</summary>
public sealed class EventPartMissionTalkListItemTalk : ContentViewBase
{
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtName;
    [Bind] private Text? _txtDialiogue;

    public void SetActive(bool active) => GameObject.SetActive(active);

    public void UpdateView(EventPartMissionSubData? subData)
    {
        // The same ReferenceId is looked up in the table that ReferenceType names, so at most one
        // of hero and helper is found.
        var hero = subData is { ReferenceType: ReferenceType.Hero } ? MetaTableManager.UnitRepository.Get(subData.ReferenceId) : null;
        var helper = subData is { ReferenceType: ReferenceType.Helper } ? MetaTableManager.HelperRepository.Get(subData.ReferenceId) : null;
        // The first picture found wins: the one named in the sub data, then the hero's, then the
        // helper's. With none, the image is cleared.
        _imgIcon.Sprite = GetRoundPicture(subData?.ResourceName)
            ?? (hero != null ? AtlasService.GetUnitThumbnail(hero.ResourceId, ResourceType.Illust) : null)
            ?? (helper != null ? AtlasService.GetHelperThumbnail(helper.ResourceId, ResourceType.Illust) : null);
        _txtName.Value = LocalText.GetString(hero?.StrName ?? helper?.StrName);
        if (_txtDialiogue != null) _txtDialiogue.Value = LocalText.GetScriptString(subData?.ScriptDialogue);
    }

    /// <summary>Whoever comes to the market has one, and whoever leads through an event.</summary>
    private static Sprite? GetRoundPicture(string? name) => string.IsNullOrEmpty(name) ? null : AtlasService.GetCustomerLarge(name) ?? AtlasService.GetEvent(name);
}
