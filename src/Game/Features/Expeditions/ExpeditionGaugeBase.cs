using Game.Services.Sounds;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;

namespace Game.Features.Expeditions;

/// <summary>A gauge with knots, and a parcel over the last knot that was reached.</summary>
public abstract class ExpeditionGaugeBase : ContentViewBase
{
    [Bind] private GameObject[] _goDots = [];
    [Bind] private Transform[] _rtRewardBoxParents = [];
    [Bind] private GameObject _rewardBox;

    private Tween? _tween;

    /// <summary>How far the gauge is filled now.</summary>
    private float _shown;

    protected int DotCount => _goDots.Length;

    /// <summary>Shows the end of whatever moves.</summary>
    public void ResetMotion()
    {
        _tween?.Kill();
        _tween = null;
    }

    protected void SetDotObjectActive(int index, bool isOn)
    {
        if (index >= 0 && index < _goDots.Length) _goDots[index].SetActive(isOn);
    }

    /// <param name="index">-1 for none.</param>
    protected void SetRectRewardBox(int index)
    {
        _rewardBox.SetActive(index >= 0);
        if (index >= 0) _rewardBox.Transform.Position = _rtRewardBoxParents[Math.Min(index, _rtRewardBoxParents.Length - 1)].Position;
    }

    protected void Fill(float value)
    {
        ResetMotion();
        Show(_shown = value);
    }

    protected async Task FillAsync(float value, float seconds)
    {
        ResetMotion();
        if (MathF.Abs(value - _shown) < 1e-6f) return;
        if (value > _shown) SoundManager.PlayUISound(SoundManager.Efx.Gauge);
        _tween = this.Run(_shown, value, seconds, step => Show(_shown = step)).SetEase(Ease.OutQuad);
        await _tween;
    }

    /// <summary>Draws the gauge, filled so far.</summary>
    protected abstract void Show(float value);
}
