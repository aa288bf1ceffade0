/*
 * Restarts the emitters beneath its object on each Play and ends the effect once the longer of two
 * times has passed, its own Duration or the caller's.
 */
using QvEngine.Animation.Emitters;

namespace Game.Board.Effects;

/// <summary>A block that lightning has struck fizzes until it bursts.</summary>
public sealed class QvPuzzleUIEffectBlockCandyLightningHit() : TimedEffect(1)
{
    private readonly List<Particles> _emitters = [];
    private float _customDuration;

    public void Play(bool useLoop, float duration)
    {
        _customDuration = duration;
        foreach (var emitter in _emitters)
        {
            emitter.Loops = emitter.Prewarms = useLoop;
            emitter.Play(withChildren: false);
        }
    }

    protected override void Do_Initialize() => GameObject.GetAllInChildren(_emitters);

    protected override void Do_Update()
    {
        // Duration is a floor: if it is 1, a request for 0.4 ends at 1 and one for 2.5 at 2.5.
        if (UpdateTime < MathF.Max(Duration, _customDuration)) return;
        foreach (var emitter in _emitters) emitter.Loops = false;
        DelayHide();
    }
}
