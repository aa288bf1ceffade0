using Game.Ui.Idle;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Shell;

/// <summary>What lies above every scene: the game's own popups, its system popups, and the screen that dims while nobody plays.</summary>
public sealed class GameView : Component
{
    [Bind] private PopupView _popupView;
    [Bind] private PopupView _systemPopupView;
    [Bind] private EchoScreenView _echoScreenView;

    public PopupView PopupView => _popupView;

    public PopupView SystemPopupView => _systemPopupView;

    public EchoScreenView EchoScreenView => _echoScreenView;

    /// <summary>For developers: how a message of the system looks.</summary>
    public static void TestException() => GameService.Instance.PopupManager.OpenSystemPopupOnTop("시스템 팝업 테스트", null);
}
