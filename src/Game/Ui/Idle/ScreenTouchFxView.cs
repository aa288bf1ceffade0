using Game.Services.Sounds;
using Game.Shell;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Idle;

/// <summary>A little light and a click wherever the player touches the screen. In a battle the board itself answers the finger.</summary>
public sealed class ScreenTouchFxView : Component
{
    private const string Click = "UI_Btn_Click";

    [Bind] private Particles[] _fxs = [];

    protected override void OnFrame()
    {
        if (InputState.Touches is not [{ Began: true } touch, ..] || GameService.Instance.SceneController.GetCurScene()?.GetId() == SceneId.Ingame) return;
        Transform.Position = touch.Position;
        foreach (var fx in _fxs) fx.Play(false);

        // A key that clicks too does so when it is let go, and nobody wants to hear it twice.
        bool clicksItself = touch.Over is { } over && over.GetInParents<Widget>() is { } key && key.Sound.EndsWith(Click, StringComparison.Ordinal);
        if (!clicksItself) SoundManager.PlayUISound(SoundManager.Btn.Click);
    }
}
