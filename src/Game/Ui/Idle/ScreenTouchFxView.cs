using Game.Shell;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Ui.Idle;

/// <summary>A little light wherever the player touches the screen. In a battle the board itself answers the finger.</summary>
public sealed class ScreenTouchFxView : Component
{
    [Bind] private Particles[] _fxs = [];

    protected override void OnFrame()
    {
        if (InputState.Touches is not [{ Began: true } touch, ..] || GameService.Instance.SceneController.GetCurScene()?.GetId() == SceneId.Ingame) return;
        Transform.Position = touch.Position;
        foreach (var fx in _fxs) fx.Play(false);
    }
}
