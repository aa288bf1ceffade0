using System.Numerics;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>A paw reaches up from below the screen and makes the swap for the player.</summary>
public sealed class QvPuzzleUIEffectBlockSwapMoveCatHand() : TimedEffect(0.7f)
{
    /// <summary>Seconds for reaching the block, and again for pushing it. The swap of the blocks is timed to this.</summary>
    private const float Reach = 0.3f;

    [Bind] private Vector2 _fromHidePos = new(0, -700);

    private Vector2 _start;
    private Vector2 _target;

    public void Set(Vector2 start, Vector2 target)
    {
        (_start, _target) = (start, target);
        _fromHidePos.X = start.X;
        Do_Update();
    }

    protected override void Do_Update()
    {
        SetWorldPosition(UpdateTime <= Reach
            ? Vector2.Lerp(_fromHidePos, _start, UpdateTime / Reach)
            : Vector2.Lerp(_start, _target, MathF.Min((UpdateTime - Reach) / Reach, 1)));
        base.Do_Update();
    }
}
