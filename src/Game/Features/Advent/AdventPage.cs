using Game.Features.Advent.Fields;
using Game.Platform;
using Game.Shell;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using AnimationType = Game.Features.Advent.AdventContent.AnimationType;
using PageType = Game.Features.Advent.AdventContent.PageType;

namespace Game.Features.Advent;

/// <summary>The street of the parade. It shows one of its parts, and changes between them behind a curtain.</summary>
public sealed class AdventPage : Page<AdventContent>
{
    [Bind] private AdventBg _bg;
    [Bind] private CanvasGroup _views;
    [Bind] private AdventSelectView _selectView;
    [Bind] private AdventPrepareView _prepareView;
    [Bind] private AdventLobbyView _lobbyView;
    [Bind] private AdventOperationView _operationView;
    [Bind] private AdventFieldView _fieldView;
    [Bind] private CanvasGroup _cover;
    [Bind] private Text _txtFade;
    [Bind] private GameObject _lockPlane;
    [Bind] private ClipPlayer _animator;

    private Action? _action;

    public AdventBg Bg => _bg;

    private AdventView[] Views => [_selectView, _prepareView, _lobbyView, _operationView, _fieldView];

    public override PageId GetId() => PageId.Advent;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        ResetCurtain();
        OpenView();
        DataManager.Advent.CheckAndPlayAdventRaidClearStory();
    }

    public override void Close()
    {
        SendVeskEvent(PlatformService.TS_EventProcessType.end, "");
        CloseView();
        _action = null;
        _content.OnEndContent();
        base.Close();
    }

    public override bool OnClick_Escape()
    {
        if (_lockPlane.ActiveSelf || _operationView.IsLeaving) return false;
        EscapeCloseEvent = OnBack;
        return base.OnClick_Escape();
    }

    /// <summary>From the plans to the square, and from one of several parades to the choice between them.</summary>
    public void OnBack()
    {
        if (GetAdventView().GoBack()) return;
        if (_content.CurPageType != PageType.Operation && (_content.CurPageType == PageType.Select || DataManager.Advent.GetAdventLobbyCount() < 2))
        {
            Close();
            return;
        }

        if (_content.CurPageType != PageType.Operation) _content.SetSelectData();
        _content.SetCurPageType(_content.CurPageType == PageType.Operation ? PageType.Lobby : PageType.Select);
        OpenView();
    }

    /// <summary>Shows the part that the content has chosen. A page that lies below another one does so when it is seen again.</summary>
    public void OpenView()
    {
        if (!GameObject.ActiveInHierarchy) return;
        CloseView();
        _bg.SetBg();
        GetAdventView().Open();
    }

    public void UpdateView() => GetAdventView().UpdateView();

    /// <summary>After a battle.</summary>
    public void StartFx()
    {
        _bg.StartClearFx();
        _fieldView.SetActiveClearDialogue();
    }

    public void StartAnimationUI(AnimationType type, Action? action, string fadeText)
    {
        // What the change before was to do must not be lost with it.
        StartAction();
        (_action, _txtFade.Value) = (action, fadeText);
        bool isLocked = type is AnimationType.UIOut or AnimationType.UIFade or AnimationType.UIFadeIn or AnimationType.UIFadeOut;
        _lockPlane.SetActive(isLocked);
        if ((isLocked || type == AnimationType.UIIn) && GameObject.ActiveInHierarchy && _animator.Play(type.ToString()) != null) return;
        StartAction();
        ResetCurtain();
    }

    public static void SendVeskEvent(PlatformService.TS_EventProcessType process, string fieldName) =>
        GameService.Instance.PlatformService.SendVeskEventIngame(GameMode.Advent, process, fieldName);

    /// <summary>A change that is cut short ends at once.</summary>
    protected override void OnHidden()
    {
        StartAction();
        ResetCurtain();
    }

    private AdventView GetAdventView() => _content.CurPageType switch
    {
        PageType.Select => _selectView,
        PageType.Prepare => _prepareView,
        PageType.Operation => _operationView,
        PageType.Field => _fieldView,
        _ => _lobbyView,
    };

    private void CloseView()
    {
        foreach (var view in Views) view.Close();
    }

    private void ResetCurtain()
    {
        _animator.Stop();
        (_views.Alpha, _cover.Alpha) = (1, 0);
        _lockPlane.SetActive(false);
    }

    /// <summary>The clips call it when the page is covered.</summary>
    [Bind]
    private void StartAction()
    {
        var action = _action;
        _action = null;
        action?.Invoke();
    }

    [Bind] private void StartFieldTransitionFx() => _bg.StartTransitionFx();

    /// <summary>The clips call it when the player may touch the page again.</summary>
    [Bind] private void EndAnimation() => _lockPlane.SetActive(false);
}
