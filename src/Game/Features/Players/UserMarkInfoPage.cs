using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;
using MarkData = Game.Features.Players.UserMarkInfoListItem.MarkData;

namespace Game.Features.Players;

/// <summary>Try on above, choose below, keep it with the key.</summary>
public sealed class UserMarkInfoPage : Page<UserMarkInfoContent>
{
    private readonly HashSet<UserMarkKind> _seen = [];

    [Bind] private UserMark _userMark;
    [Bind] private ToggleGroup _tabs;
    [Bind] private Text _txtTabTitle;
    [Bind] private ListView[] _lists = [];
    [Bind] private Button _btnChange;

    private UserMarkKind _kind;

    private MarkData? Selected => _content == null ? null : _content[_kind].FirstOrDefault(static mark => mark.IsSelect);

    public override PageId GetId() => PageId.UserMarkInfo;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        for (int i = 0; i < _lists.Length; i++)
        {
            var kind = (UserMarkKind)i;
            _lists[i].Init<UserMarkInfoListItem>(_content[kind].Count, (row, index) =>
            {
                row.UpdateView(_content[kind][index]);
                row.ClickEvent = OnClick_ListItem;
            });
        }
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _seen.Clear();
        _tabs.SelectQuietly(0);
        ShowTab(0);
        if (DataManager.User.Profile?.Insignia is { } worn) _userMark.UpdateView(worn.ThumbnailMetaId, worn.FrameMetaId, worn.FlagMetaId, worn.TitleMetaId);
    }

    public override void Close()
    {
        base.Close();
        UserMarkInfoContent.ClearNew(_seen);
    }

    /// <summary>The marks of the open tab were collected anew.</summary>
    public void UpdateList()
    {
        _lists[(int)_kind].Refresh();
        ShowKey();
    }

    protected override void OnStarted()
    {
        _tabs.Changed += ShowTab;
        _btnChange.Clicked += OnClick_Change;
    }

    private void ShowTab(int tab)
    {
        _kind = (UserMarkKind)tab;
        _seen.Add(_kind);
        _txtTabTitle.Value = LocalText.GetString($"User_Insignia_Select_{_kind}");
        for (int i = 0; i < _lists.Length; i++) _lists[i].GameObject.SetActive(i == tab);
        _lists[tab].Refill();
        ShowKey();
    }

    private void ShowKey() => _btnChange.LooksEnabled = Selected is { IsEquip: false, IsAcquired: true };

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        var mark = (MarkData)data;
        if (mark.IsSelect) return;
        if (Selected is { } before) before.IsSelect = false;
        mark.IsSelect = true;
        UpdateList();
        if (!mark.IsAcquired) ToastManager.ShowSystemMsgStringId(mark.InformationStringId ?? "");
        TryOn(mark);
    }

    private void TryOn(MarkData mark)
    {
        switch (mark.Row)
        {
            case UserThumbnailData portrait:
                _userMark.UpdateThumbnail(portrait.ThumbnailType, portrait.ThumbnailId);
                break;
            case UserTitleData title:
                _userMark.UpdateTitle(title);
                break;
            case UserFlagData flag:
                _userMark.UpdateFlag(flag);
                break;
            case UserFrameData frame:
                _userMark.UpdateFrame(frame.ResourceName);
                break;
        }
    }

    private void OnClick_Change()
    {
        if (_btnChange.LooksEnabled && Selected is { } mark && _content != null) _content.OnReqChange(_kind, mark.MetaId);
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();
}
