/*
 * Shows the available duel fields as a list with a board for the marked one. ShowAsync takes the
 * callback, starts from the type that Util holds and builds the row data; a click on a row changes
 * only _type, and SetSelectBoard then brings marks and board into line with it. OnClick_Select
 * hands _type back to Util, runs the callback and closes.
 */
using Game.Services;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Items;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.GuildDuels;

/// <summary>On which field a duel is fought. Above the fields stands what the chosen one changes; only the key below them keeps the choice.</summary>
public sealed class GuildDuelFieldTypePopup : Popup, IPopupFor<Action>
{
    [Bind] private Button _btnSelect;
    [Bind] private Image _imgFieldIcon;
    [Bind] private Text _txtFieldName;
    [Bind] private UIFieldStatRate _rates;
    [Bind] private ListView _loopScroll;

    private DuelFieldTypeListItem.DuelFieldTypeListItemData[] _fields = [];
    private StatRateType _type;
    /// <summary>
    /// Runs from OnClick_Select alone, so closing the popup in another way does not start it.
    /// </summary>
    private Action? _done;

    /// <param name="what">Runs when the player has chosen a field.</param>
    public Task ShowAsync(Action what)
    {
        (_done, _type) = (what, Util.GetStatRateType());
        Util.SetStatRateType(_type);
        var repository = MetaTableManager.FieldUnitStatRateRepository;
        _fields = [.. repository.GetAvailableIDs().Select(type => new DuelFieldTypeListItem.DuelFieldTypeListItemData(repository.GetOrThrow(type)))];
        _loopScroll.Init<DuelFieldTypeListItem>(_fields.Length, UpdateScrollListItem);
        SetSelectBoard();
        _loopScroll.Refill();
        // The marks come from SetSelectBoard, which therefore has to run first. If no field has
        // the current type, FindIndex gives -1 and the list centres on row 0.
        _loopScroll.CenterOn(Math.Max(Array.FindIndex(_fields, static field => field.IsSelect), 0));
        return Task.CompletedTask;
    }

    protected override void OnStarted() => _btnSelect.Clicked += OnClick_Select;

    private void SetSelectBoard()
    {
        // Sets the mark on each field anew, so the one chosen before loses it in the same pass.
        foreach (var field in _fields) field.IsSelect = field.StatRateType == _type;
        _rates.UpdateView(_type);
        // A type without a table row gives null here, and icon and name are then looked up with
        // null.
        var row = MetaTableManager.FieldUnitStatRateRepository.Get(_type);
        _imgFieldIcon.Sprite = AtlasService.GetGuildDuelStatRate(row?.IconName);
        _txtFieldName.Value = LocalText.GetString(row?.StrName);
    }

    private void UpdateScrollListItem(DuelFieldTypeListItem row, int index)
    {
        row.UpdateView(_fields[index]);
        row.ClickEvent = OnClick_ListItem;
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        if (data is not DuelFieldTypeListItem.DuelFieldTypeListItemData field) return;
        _type = field.StatRateType;
        SetSelectBoard();
        // The row data were changed in place, so the rows only have to be drawn again; count and
        // order stay.
        _loopScroll.Refresh();
    }

    private void OnClick_Select()
    {
        // Stored before the callback runs, so that the callback already finds the new type in
        // Util.
        Util.SetStatRateType(_type);
        _done?.Invoke();
        Close();
    }
}
