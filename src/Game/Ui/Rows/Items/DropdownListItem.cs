/*
 * Shows the text of one entry and reports its number when tapped. OnInitialize may run again with
 * another entry, because the click handler is attached once and reads the entry at the time of the
 * tap.
 */
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Items;

/// <summary>An entry of a list that drops down.</summary>
public sealed class DropdownListItem : Component
{
    [Bind] private Button? _btnClick;
    [Bind] private Text _txt;

    private DropdownListItemData? _data;

    /// <summary>The entry with this number was tapped.</summary>
    [NotInLayout]
    public Action<int>? ClickEvent { get; set; }

    public void OnInitialize(DropdownListItemData data)
    {
        _data = data;
        _txt.Value = data.Text;
    }

    protected override void OnStarted()
    {
        if (_btnClick != null) _btnClick.Clicked += OnClick;
    }

    private void OnClick()
    {
        // A tap before OnInitialize is ignored.
        if (_data != null) ClickEvent?.Invoke(_data.Index);
    }

    public sealed record DropdownListItemData(int Index, string Text);
}
