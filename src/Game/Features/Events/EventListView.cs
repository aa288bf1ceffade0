using Game.Data;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Events;

/// <summary>The page of one event: its picture, its name, and in them the view of its kind, which is made when the player comes near.</summary>
public sealed class EventListView : ContentViewBase<EventContent>
{
    /// <summary>The layout of all pages, into which comes that of the event's kind.</summary>
    public const string Frame = "UI/OutGame/Event/page";

    [Bind] private Image _imgBg;
    [Bind] private Image _imgRibbon;
    [Bind] private Text _txtName;
    [Bind] private GameObject _goView;
    [Bind] private Countdown _end;

    private EventInfoData? _info;
    private EventViewBase? _curView;

    public EventInfoData Info => _info ?? throw new InvalidOperationException("The page has no event.");

    /// <summary>Whether this version knows the event's kind, and all that it lets the player choose from.</summary>
    public static bool CanShow(EventInfoData info) => LayoutLibrary.Has(PathOf(info.Played.Type)) && (info.Played.Type != EventType.ChoiceGroup
        || MetaTableManager.EventChoiceGroupRepository.GetDatasByChoiceGroup(info.Played.GroupNum)?.All(static offer => LayoutLibrary.Has(PathOf(offer.EventType))) == true);

    /// <summary>Reads the page of an event before somebody asks for it.</summary>
    public static Task ReadAheadAsync(EventInfoData info) => Task.WhenAll(
        ResourceManager.LoadResourceAsync<Layout>(Frame, ResourceManager.Bundle.ui_outgame, null),
        ResourceManager.LoadResourceAsync<Layout>(PathOf(info.Played.Type), ResourceManager.Bundle.ui_outgame, null));

    /// <summary>Gives the page its event, or the same one with new missions. After a choice another kind takes the place of the first.</summary>
    public void SetView(EventInfoData info)
    {
        bool isOther = _info != null && _info.Played != info.Played;
        _info = info;
        _txtName.Value = LocalText.GetString(info.MetaData!.StrName);
        _imgRibbon.Sprite = Sprites.Find($"ribbon_{info.MetaData.RibbonColor.LowerName()}") ?? _imgRibbon.Sprite;
        _end.Begin(info.Until, () => _ = _content.UpdateEndEventData());
        if (_curView == null) return;
        if (isOther) Clear();
        UpdateView();
    }

    /// <summary>Draws the event as it stands now.</summary>
    public void UpdateView()
    {
        if (_curView == null)
        {
            _curView = ResourceManager.LoadResource<Layout>(PathOf(Info.Played.Type), ResourceManager.Bundle.ui_outgame)!.Create<EventViewBase>(_goView);
            _curView.OnInitialize(_content, this);
            ShowPicture(Info.Picture);
        }

        _curView.UpdateView();
    }

    /// <summary>The player comes to it, and it is no longer new.</summary>
    public void Open()
    {
        UpdateView();
        _curView!.Open();
        DataManager.Event.RemoveNewEventData(Info.MetaId);
        if (Info.MetaData!.EventType == EventType.Trade) DataManager.Event.UpdateEventTradeBadge(Info.MetaId);
    }

    public void Close()
    {
        if (_curView != null) _curView.Close();
    }

    /// <inheritdoc cref="EventViewBase.GoBack"/>
    public bool GoBack() => _curView != null && _curView.GoBack();

    /// <summary>Puts another picture behind the event.</summary>
    public void ShowPicture(string? picture) => DataManager.Event.LoadImgBg(_imgBg, picture);

    public void NotifyFirstJoinChoiceEvent() => _curView!.NotifyFirstJoinChoiceEvent();

    private void Clear()
    {
        Close();
        _curView!.GameObject.DestroyNow();
        _curView = null;
    }

    private static string PathOf(EventType type) => "UI/OutGame/Event/" + UIUtils.ToSnakeCase(type.ToString());
}
