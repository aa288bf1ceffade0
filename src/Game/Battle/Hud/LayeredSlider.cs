using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Hud;

/// <summary>
/// A bar in two layers. What is lost goes from the front one at once and from the back one a moment later; what is won comes in the back one first. So
/// the player sees how much it was.
/// </summary>
public sealed class LayeredSlider : Component
{
    private const float FollowSeconds = 0.3f;
    private const float Pace = 0.1f;
    private const float Nothing = 0.001f;

    [Bind] private ProgressBar _backSlider;
    [Bind] private ProgressBar _frontSlider;

    /// <summary>Lies on the bar while it is full.</summary>
    [Bind] private GameObject? _full;

    private float _backAmount;
    private float _frontAmount;
    private float _finalAmount;
    private float _followsIn;

    /// <summary>Where the bar is going.</summary>
    public float Value => _finalAmount;

    public void Init(float value)
    {
        _finalAmount = Math.Clamp(value, 0, 1);
        ForceEnd();
    }

    public void SetValue(float value) => SetBackValue(value);

    public void AddValue(float consume) => SetBackValue(Math.Clamp(_finalAmount + consume, 0, 1));

    public void SetBackValue(float amount)
    {
        if (MathF.Abs(amount - _finalAmount) < Nothing) return;
        bool decreases = amount < _finalAmount;
        _finalAmount = amount;
        if (!IsActiveAndEnabled)
        {
            ForceEnd();
            return;
        }

        if (decreases) _frontAmount = amount;
        else _backAmount = amount;
        _followsIn = FollowSeconds;
    }

    public void ForceEnd()
    {
        _followsIn = 0;
        _backAmount = _frontAmount = _finalAmount;
        Paint(_finalAmount, _finalAmount);
    }

    protected override void OnFrame()
    {
        if (_followsIn > 0 && (_followsIn -= Time.Delta) <= 0) _backAmount = _frontAmount = _finalAmount;
        if (_backSlider.Value != _backAmount || _frontSlider.Value != _frontAmount) Paint(Approach(_backSlider.Value, _backAmount), Approach(_frontSlider.Value, _frontAmount));
    }

    private static float Approach(float now, float goal) => MathF.Abs(goal - now) < Nothing ? goal : now + ((goal - now) * Pace);

    private void Paint(float back, float front)
    {
        _backSlider.Value = back;
        _frontSlider.Value = front;
        if (_full != null) _full.SetActive(_frontSlider.Value >= 1);
    }
}
