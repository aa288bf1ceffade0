using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;

namespace Game.Board.Views.Objects;

/// <summary>The cannon that turns by a quarter after each shot.</summary>
public sealed class QvUIBlockObjectRotatingCannon : QvUIBlockObjectTurnGimimck
{
    private const float TurnSeconds = 0.25f;

    [Bind] private TweenRotation _turn;

    private bool _initDir;

    public Transform ToRotate => _turn.Transform;

    /// <param name="value">The direction.</param>
    public override void SetBlockInfo(BlockType blockType, BlockTypeExt typeExt, int value)
    {
        ShowBlock(blockType, typeExt, value);
        SetDirection(value);
        SetHP(1);
    }

    /// <summary>0 is up, and each one more a quarter with the clock. It stands in its first direction at once.</summary>
    public void SetDirection(int direction)
    {
        float target = -90 * Math.Max(0, direction % 4);
        _turn.Start = _initDir ? target : target + MathF.IEEERemainder(ToRotate.Rotation - target, 360);
        _turn.End = target;
        _turn.Duration = TurnSeconds;
        _turn.Restart();
        _initDir = false;
    }

    public void PlayAttackAnimation() => PlayAnimation(QvBlockPropertyData.GetStateClipName(QvUIBlockAnimationState.CannonShoot));

    protected override void Do_ResetInfo()
    {
        base.Do_ResetInfo();
        _initDir = true;
    }
}
