using System.Numerics;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Two gauges, one before the other: the front one jumps to a new value, and the one behind it follows, so that one sees what was lost.</summary>
public sealed class UI_FillAmountFollower : Component
{
    private const float WaitSeconds = 0.1f;
    private const float RiseSeconds = 3;
    private const float FallSeconds = 1.2f;

    [Bind] private ProgressBar _target;
    [Bind] private ProgressBar _trail;

    /// <summary>Marks the end of the rear gauge.</summary>
    [Bind] private Transform? _thumb;

    private float _lastValue = 1;
    private float _seconds;
    private float _left;
    private float _pause;

    public bool Is_Progressing => _left > 0;

    /// <summary>Brings the rear gauge to a value at once.</summary>
    public void Update_Value(float value) => (_trail.Value, _lastValue, _left) = (value, value, 0);

    /// <summary>Keeps the rear gauge where it is for so long.</summary>
    public void Set_Delay(float seconds) => _pause = seconds;

    /// <summary>Where the rear gauge ends, on the screen.</summary>
    public Vector2 Get_ThumbPosition()
    {
        var rect = _trail.Transform.Rect;
        return _trail.Transform.ToWorld(new Vector2(rect.X + (rect.Width * _trail.Value), rect.Center.Y));
    }

    protected override void OnFrame()
    {
        if (_target.Value != _lastValue) Follow(_target.Value);
        _pause -= Time.Delta;
        if (_pause > 0) return;
        if (_left > 0)
        {
            _left = MathF.Max(0, _left - Time.Delta);
            _trail.Value = float.Lerp(_trail.Value, _lastValue, 1 - (_left / _seconds));
        }

        MoveThumb();
    }

    private void MoveThumb()
    {
        if (_thumb is not { } thumb) return;
        thumb.GameObject.SetActive(_trail.Value > 0);
        thumb.Position = Get_ThumbPosition();
    }

    /// <summary>What is gained comes in its own time, what is lost goes soon.</summary>
    private void Follow(float value)
    {
        bool rises = value >= _trail.Value;
        _lastValue = value;
        _left = _seconds = rises ? RiseSeconds : FallSeconds;
        if (rises) _pause = MathF.Max(_pause, WaitSeconds);
    }
}
