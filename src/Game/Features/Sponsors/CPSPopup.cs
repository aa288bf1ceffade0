using Game.Ui.Popups;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Sponsors;

/// <summary>The creator whom the player supports, and a line for the code of another one.</summary>
public sealed class CPSPopup : Popup<CPSContent>
{
    [Bind] private CPSCreatorDetailedView _myCreatorView;
    [Bind] private GameObject _trNotSupporting;
    [Bind] private InputField _inputSearch;
    [Bind] private Button _btnSupport;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _inputSearch.Value = "";
        UpdateView();
    }

    public void UpdateView()
    {
        if (_content == null) return;
        _myCreatorView.UpdateView(_content.MyCreatorInfo);
        _trNotSupporting.SetActive(_content.MyCreatorInfo == null);
    }

    protected override void OnStarted()
    {
        _btnSupport.Clicked += () => _content.OpenAskSupportPopup(_inputSearch.Value.Trim());
        _myCreatorView.Cancelled += () => _content.OpenAskCancelPopup();
    }
}
