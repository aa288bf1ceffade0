using System.Numerics;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Data.GuildDataManager;

namespace Game.Features.Guilds;

/// <summary>The people of one's own guild. Behind the wheel is what the player's post allows.</summary>
public sealed class GuildLobbyInfoPage : Page<GuildLobbyInfoContent>
{
    private const float ClosedMenu = 102, MenuLine = 74, MenuSeconds = 0.4f, HideAfter = 0.25f;

    [Bind] private GuildInfo _info;
    [Bind] private GameObject _goManage;
    [Bind] private Transform _rtManage;
    [Bind] private Button _btnManage;
    [Bind] private Button _btnLockPlane;
    [Bind] private CanvasGroup _dimmer;
    [Bind] private Button _btnBack;
    [Bind] private Button _btnSetting;
    [Bind] private Button _btnNotice;
    [Bind] private Button _btnRequestJoin;
    [Bind] private Button _btnSearch;
    [Bind] private Button _btnLeave;
    [Bind] private Button _btnManagement;

    private Tween? _folding;
    private bool _isFresh;
    private bool _isManageOpen;
    private float _manageBtnSizeY;

    public override PageId GetId() => PageId.GuildLobbyInfo;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _isFresh = true;
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _folding?.Kill();
        _isManageOpen = false;
        HideFoldedMenu();
        _rtManage.Height = ClosedMenu;

        // Who comes back from another page finds the members where they left them.
        _info.Show(_isFresh);
        _isFresh = false;
        UpdateManageBtn();
    }

    public void UpdateInfoView() => _info.UpdateInfoView();

    public void UpdateMemberView() => _info.UpdateMemberView();

    /// <summary>Shows the lines that the player may use.</summary>
    public void UpdateManageBtn()
    {
        var may = _content.MemberFuncData;
        (Button Line, bool IsShown)[] lines =
        [
            (_btnSetting, may is { IsGuildSetting: true }),
            (_btnNotice, may is { IsGuildNotice: true }),
            (_btnRequestJoin, may is { IsGuildApproveJoin: true }),
            (_btnSearch, may is { IsGuildSearch: true }),
            (_btnLeave, may is { IsGuildLeave: true }),
            (_btnManagement, may is { IsGuildHumanResource: true }),
        ];
        foreach (var (line, isShown) in lines) line.GameObject.SetActive(isShown);
        _manageBtnSizeY = ClosedMenu + (MenuLine * lines.Count(static line => line.IsShown));
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnManage.Clicked += OnClick_Manage;
        _btnLockPlane.Clicked += OnClick_Manage;
        Bind(_btnSetting, () => _content.OnSetting());
        Bind(_btnNotice, () => _content.OnNotice());
        Bind(_btnRequestJoin, () => _content.OnMemberManagement(GuildManagementType.RequestJoining));
        Bind(_btnManagement, () => _content.OnMemberManagement(GuildManagementType.MemberManagement));
        Bind(_btnSearch, GuildLobbyInfoContent.OnReqSearch);
        Bind(_btnLeave, () => _content.OnLeaveConfirmPopup());
    }

    /// <summary>An open menu folds first.</summary>
    protected override void GoBack()
    {
        if (_isManageOpen) Fold(false);
        else base.GoBack();
    }

    private void Bind(Button line, Action action) => line.Clicked += () =>
    {
        action();
        Fold(false);
    };

    private void OnClick_Manage()
    {
        if (_folding is not { IsAlive: true }) Fold(!_isManageOpen);
    }

    private void Fold(bool isOpen)
    {
        _folding?.Kill();
        _isManageOpen = isOpen;
        if (_isManageOpen)
        {
            _goManage.SetActive(true);
            _btnLockPlane.GameObject.SetActive(true);
        }
        else
        {
            CallLater(HideAfter, HideFoldedMenu);
        }

        // What was chosen comes with a dimmer of its own: both at once would be black.
        _dimmer.FadeTo(_isManageOpen ? 1 : 0, HideAfter).SetEase(Ease.Linear);
        _folding = _rtManage.SizeTo(new Vector2(_rtManage.Width, _isManageOpen ? _manageBtnSizeY : ClosedMenu), MenuSeconds).SetEase(Ease.OutQuart);
    }

    private void HideFoldedMenu()
    {
        _goManage.SetActive(_isManageOpen);
        _btnLockPlane.GameObject.SetActive(_isManageOpen);
    }
}
