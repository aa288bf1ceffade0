using System.Numerics;

namespace Game.Board.Effects;

/// <summary>Sparkles follow a block that is swapped. Its duration is a part of the way, not a time.</summary>
public sealed class QvPuzzleUIEffectBlockSwapMove() : TimedEffect(1)
{
    private Vector2 _start;
    private Vector2 _target;
    private float _moveTime;

    public void Set(Vector2 start, Vector2 target, float moveTime)
    {
        (_start, _target, _moveTime) = (start, target, moveTime);
        SetWorldPosition(start);
    }

    protected override void Do_Update()
    {
        float progress = _moveTime > 0 ? UpdateTime / _moveTime : float.MaxValue;
        SetWorldPosition(Vector2.Lerp(_start, _target, MathF.Min(progress, 1)));
        if (progress > Duration) DelayHide();
    }
}
