/*
 * Runs two phases, hovering and fading, on one clock and one length, with _isEnding telling them
 * apart. StartAnimation begins the first; Do_Update starts the second when the length has passed,
 * and hides the effect after that.
 */
using System.Numerics;
using QvEngine.Animation.Emitters;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>The colour gem hovers in a ball of light while it throws its bolts, and then fades.</summary>
public sealed class QvPuzzleUIEffectBlockCandyLightningSphere : QvPuzzleUIEffect
{
    [Bind] private Image _sphere;
    [Bind] private TweenAlpha _tweenAlpha;
    [Bind] private Particles[] _particleSystemContainer;

    private float _phaseDuration;
    private bool _isEnding;

    public void StartAnimation(Sprite? sprite, Vector2 position, float duration)
    {
        (_phaseDuration, _isEnding) = (duration, false);
        SetWorldPosition(position);
        _sphere.Sprite = sprite;
        _sphere.Transform.Rotation = TurnOf(sprite);
        // A reused effect may still carry the fade of its last run, so the tween is halted and
        // rewound.
        _tweenAlpha.Stop();
        _tweenAlpha.ResetToBeginning();
        SetEmitting(true);
        // With a duration of 0 the fade begins within this call.
        Do_Update();
    }

    protected override void Do_Update()
    {
        if (UpdateTime < _phaseDuration) return;
        if (_isEnding)
        {
            DelayHide();
            return;
        }

        (_isEnding, UpdateTime) = (true, 0);
        _phaseDuration = QvClientPuzzlePropertyData.Instance.m_CandyDirectEndDelayTimeForEffect;
        SetEmitting(false);
        // The tween lasts as long as the phase, so the fade is complete when the effect hides.
        _tweenAlpha.Duration = _phaseDuration;
        _tweenAlpha.ResetToBeginning();
        _tweenAlpha.PlayForward();
    }

    private void SetEmitting(bool emits)
    {
        foreach (var emitter in _particleSystemContainer) emitter.Loops = emitter.Prewarms = emitter.Emits = emits;
    }
}
