/*
 * Switches the backdrop by the content's page type. SetBg shows the picture or objects that belong
 * to the page, and on an Operation or Field page it also takes a street from the template source,
 * hands it the content and has it draw itself. That street is kept in `_field` until another
 * AdventType is asked for. The remaining public methods pass their call on to it and do nothing
 * while there is none.
 */
using Game.Ui;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using PageType = Game.Features.Advent.AdventContent.PageType;

namespace Game.Features.Advent.Fields;

/// <summary>The street behind the parade's page. On a march its floats stand there.</summary>
public sealed class AdventBg : ContentBgBase<AdventContent>, IContentPart
{
    [Bind] private GameObject _goSelect;
    [Bind] private Image _imgLobby;
    [Bind] private Image _imgRestBlue;
    [Bind] private GameObject _goRestRed;

    /// <summary>Somebody is busy behind the door until the next parade.</summary>
    [Bind] private GameObject _goRestDoor;
    [Bind] private GameObject _goField;
    [Bind] private AdventFieldBgTemplateSource _templates;

    private AdventFieldBg? _field;

    public bool Fits(IContent content) => content is AdventContent;

    public void SetBg()
    {
        var (type, row) = (_content.CurPageType, DataManager.Advent.CurrentAdventData);
        // Blue or red is chosen apart from the door: a Wait page with the Blue type shows the blue
        // picture and the door together.
        bool isOver = type is PageType.Reward or PageType.Rest or PageType.Wait, isBlue = _content.CurRestBgType == AdventContent.RestBgType.Blue;
        _goSelect.SetActive(type == PageType.Select);
        _imgLobby.GameObject.SetActive(type is PageType.Prepare or PageType.Lobby);
        // A row without a picture name leaves the sprite of the last call in place.
        if (row?.FieldBgImage is { Length: > 0 } picture) _imgLobby.Sprite = SpriteService.GetAdventBg(picture);
        _imgRestBlue.GameObject.SetActive(isOver && isBlue);
        _goRestDoor.SetActive(type == PageType.Wait);
        _goRestRed.SetActive(isOver && !isBlue);
        bool isMarch = type is PageType.Operation or PageType.Field;
        _goField.SetActive(isMarch);
        // Leaving the march only hides the street; `_field` stays set. A missing row counts as
        // Witch.
        if (!isMarch || !SetFieldBg(row?.AdventType ?? AdventType.Witch)) return;
        // The street reads the content in UpdateView, so it has to be handed over first.
        _field!.OnInitialize(_content);
        _field.UpdateView();
        _field.ShowNames(true);
    }

    public void ShowNames(bool areShown)
    {
        if (_field != null) _field.ShowNames(areShown);
    }

    public void StartClearFx()
    {
        if (_field != null) _field.StartClearFx();
    }

    public void StartTransitionFx()
    {
        if (_field != null) _field.StartTransitionFx();
    }

    public void StartDoorAppearFx()
    {
        if (_field != null) _field.StartDoorAppearFx();
    }

    /// <summary>All parades march down the same street so far.</summary>
    private bool SetFieldBg(AdventType type)
    {
        if (_field != null && _field.AdventType == type) return true;
        _templates.ReturnObjects(_templates.GameObject);
        var street = _templates.GetObject(AdventType.Witch, _templates.GameObject);
        _field = street != null ? street.Get<AdventFieldBg>() : null;
        // The template is the Witch one for any type, so the type asked for is noted here. The
        // check at the top compares against it and spares a rebuild.
        if (_field != null) _field.AdventType = type;
        return _field != null;
    }
}
