using System.Numerics;
using Game.Services;
using Game.Shell;
using QvEngine;
using QvEngine.Input;
using QvEngine.Platform;

namespace Game.Ui.Idle;

/// <summary>
/// Saves power while nobody plays: after some time without a touch only every fifth picture is drawn, below a veil that one wipes away.
/// The game itself goes on as before.
/// </summary>
public sealed class EchoScreenManager : SingletonComponent<EchoScreenManager>
{
    private const int IdleFrameInterval = 5;
    private const float UsualIdleTime = 180;
    private const float CheckDistance = 0.2f * Screen.Width;

    private EchoScreenView? _view;
    private bool _checkOnDemand;
    private double _lastInput;
    private float _idleTime = UsualIdleTime;
    private Vector2? _startPos;

    public bool IsHide => _view == null || _view.IsHide;

    public void Initialize(GameView gameView)
    {
        _view = gameView.EchoScreenView;
        _view.GameObject.SetActive(true);
        DisableOnDemand();
    }

    /// <summary>Only where players may rest: in town and in battles.</summary>
    public void OnSceneChange(IScene scene)
    {
        _lastInput = Time.UnscaledNow;
        if (GameService.Instance.MetaTableManager.IsLoaded)
            _idleTime = GameService.Instance.MetaTableManager.ConstantRepository.GetFloat("EchoScreenReadyTime");
        SetCheck(scene.GetId() is SceneId.Lobby or SceneId.Ingame or SceneId.DUMMY_INGAME);
    }

    /// <summary>Whether rest is looked for. Who sleeps already sleeps on: battles in a row lead through many scenes.</summary>
    public void SetCheck(bool isCheck) => _checkOnDemand = isCheck;

    /// <summary>The game begins anew, and is awake.</summary>
    public void Clear()
    {
        SetCheck(false);
        DisableOnDemand();
    }

    public void EnableOnDemand()
    {
        if (GameLoop.UpdatesPerPicture == IdleFrameInterval) return;
        GameLoop.UpdatesPerPicture = IdleFrameInterval;
        if (_view != null) _view.Show();
    }

    public void DisableOnDemand()
    {
        GameLoop.UpdatesPerPicture = 1;
        _startPos = null;
        _lastInput = Time.UnscaledNow;
        if (_view != null) _view.Hide();
    }

    protected override void OnFrame()
    {
        if (!_checkOnDemand) return;
        if (!IsHide) FollowWipe();
        if (InputState.AnythingPressed || InputState.AnythingDown || InputState.WheelTurned) _lastInput = Time.UnscaledNow;
        else if (Time.UnscaledNow - _lastInput >= _idleTime) EnableOnDemand();
    }

    private void FollowWipe()
    {
        bool isDown = InputState.Touches.Length > 0;
        if (isDown && _startPos == null)
        {
            _startPos = InputState.Pointer;
            _view!.ShowCircle(InputState.Pointer, CheckDistance);
        }

        if (_startPos is not { } start) return;
        float left = Math.Clamp(1 - (2 * Vector2.Distance(start, InputState.Pointer) / CheckDistance), 0, 1);
        if (isDown)
        {
            _view!.SetAlphaFactor(left);
            _view.SetCircleAlpha(left);
            return;
        }

        _startPos = null;
        if (left <= 0) DisableOnDemand();
        else _view!.RevertAlpha();
    }
}
