using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Postbox;

/// <summary>The letters, one below the other.</summary>
public sealed class InboxPage : Page<InboxContent>
{
    [Bind] private Button _btnBack;
    [Bind] private Button _btnReceiveAll;
    [Bind] private Button _btnClear;
    [Bind] private ListView _loopScroll;
    [Bind] private UIEmptyListView _empty;

    public override PageId GetId() => PageId.Inbox;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        if (_content != null) _loopScroll.Init<InboxItemListItem>(_content.Letters.Count, UpdateScrollItem);
        _loopScroll.Refill();
        UpdateView();
    }

    public void UpdateView()
    {
        if (_content == null) return;
        _loopScroll.SetCount(_content.Letters.Count);
        _loopScroll.Refresh();
        _empty.SetActive(_content.Letters.Count == 0);
        _empty.UpdateView("Inbox_Empty");
        _btnReceiveAll.LooksEnabled = _content.CanReceiveCount > 0;
        _btnReceiveAll.Text = LocalText.GetStringFormat("Inbox_Btn_ReceiveAll", _content.CanReceiveCount);
        _btnClear.LooksEnabled = _content.HasFinishedLetters;
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnReceiveAll.Clicked += OnClick_ReceiveAll;
        _btnClear.Clicked += OnClick_Clear;
    }

    private void OnClick_ReceiveAll()
    {
        if (!_btnReceiveAll.LooksEnabled) ToastManager.ShowSystemMsgGetSystemStringId("Sys_Msg_Alert_Inbox_Empty_Collect_All");
        else if (_content != null) _content.OnReceiveManyAsync();
    }

    private void OnClick_Clear()
    {
        if (!_btnClear.LooksEnabled) ToastManager.ShowSystemMsgGetSystemStringId("Sys_Msg_Alert_Inbox_Empty_Delete_All");
        else if (_content != null) _content.OnClearAll();
    }

    private void UpdateScrollItem(InboxItemListItem row, int index)
    {
        if (_content == null || index >= _content.Letters.Count) return;
        row.UpdateView(_content.Letters[index]);
        row.ClickEvent = letter => _content.OnSelectRead((InboxLetter)letter);
        row.ReceiveEvent = _content.OnSelectReceive;
    }
}
