using Game.Ui.Popups;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Sponsors;

/// <summary>The creator whom the player supports, all others, and a line for a name or a code.</summary>
public sealed class CPSPopup : Popup<CPSContent>
{
    [Bind] private CPSCreatorDetailedView _myCreatorView;
    [Bind] private GameObject _trNotSupporting;
    [Bind] private InputField _inputSearch;
    [Bind] private Button _btnSupport;
    [Bind] private ListView _creators;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _inputSearch.Value = "";
        UpdateView();
        _content.OnSearchTextChanged("");
    }

    public void UpdateView()
    {
        if (_content == null) return;
        _myCreatorView.UpdateView(_content.MyCreatorInfo);
        _trNotSupporting.SetActive(_content.MyCreatorInfo == null);
    }

    public void UpdateList()
    {
        var creators = _content.ViewData;
        _creators.Init<CPSCreatorListItem>(creators.Count, (row, index) =>
        {
            row.UpdateView(creators[index]);
            row.ClickEvent = OnClick_Creator;
        });
        _creators.Refill();
    }

    protected override void OnStarted()
    {
        _inputSearch.Changed += text => _content.OnSearchTextChanged(text.Trim());
        _btnSupport.Clicked += OnClick_Support;
        _myCreatorView.Cancelled += () => _content.OpenAskCancelPopup();
    }

    /// <summary>A part of a name will do, when only one creator has it.</summary>
    private void OnClick_Support()
    {
        string typed = _inputSearch.Value.Trim();
        if (typed.Length > 0) _content.OpenAskSupportPopup(_content.ViewData is [{ Creator.PayCode: { } payCode }] ? payCode : typed);
    }

    private void OnClick_Creator(ListItem.ListItemData data)
    {
        if (data is CPSCreatorListItem.ItemData { IsSupporting: false, Creator.PayCode: { } payCode }) _content.OpenAskSupportPopup(payCode);
    }
}
