using Game.Board.Blocks;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;

namespace Game.Board.States;

/// <summary>
/// The fall of one block, which on the screen is a rise. In a plain column it gathers speed until it lands. Where blocks step
/// sideways, one that gathered speed would run into another that still waits for its gap; there all keep to one clock, step by step as
/// the rules moved them.
/// </summary>
internal sealed class QvRenderBlockStateFullStepDown(QvRenderBlock block) : StateWith<QvRenderBlockStateArgsFullStepDown>(block)
{
    /// <summary>The common clock gathers speed for so many turns, up to so many steps in each. Faster, nobody could follow the side steps.</summary>
    private const float RunUpTurns = 4;
    private const float MostStepsPerTurn = 2;

    /// <summary>Each new block of a column sets off this much after the one before, so that they land one by one.</summary>
    private const float QueueLagTurns = 0.3f;

    // A side step leads through the corner between two blocks, so the block makes itself small.
    private const float SqueezedScale = 0.72f;
    private const float SqueezePerSecond = 8;
    private const float RelaxPerSecond = 4.5f;

    /// <summary>The event that lent the path is used again long before the block has landed.</summary>
    private readonly List<QV3MBlock.Record> _path = new(QV3MBlockDefines.MovePathCapacityCount);
    private float? _landedAt;
    private float _scale;

    public bool HasLanded => _landedAt != null;

    private float TimeScale => Math.Max(1, Args.TimeScale);

    public override void Exit()
    {
        Block.SetUIBlockPositionByCoord(QVPuzzleUtil.ToVector2(_path[^1].eCoord));
        Block.SetScale(1);
        Block.SetVisible(true);
    }

    protected override void Do_Enter()
    {
        _path.Clear();
        _path.AddRange(Args.MovePath);
        (_landedAt, _scale) = (null, 1);
        Block.StandAtStartOf(_path);
    }

    protected override void Do_Update()
    {
        float steps = StepsDone();
        Squeeze(FallPath.IsSideStepping(_path, steps));
        if (_landedAt != null)
        {
            if ((UpdateTime - _landedAt) * TimeScale >= Tuning.m_BlockFulldownstepEndFreezeTime) SetEndStateFlag();
            return;
        }

        if (steps <= _path[0].turn) return;
        if (!Block.IsVisible) Block.PlayFulldownAlphaShowDirect();
        Block.SetUIBlockPositionByCoord(FallPath.CellAt(_path, steps, Tuning.m_BlockFulldownstepDiagonalPow));
        if (steps < _path[^1].turn + 1) return;

        _landedAt = UpdateTime;
        Block.Land(FallPath.LastRunLength(_path));
    }

    private float StepsDone()
    {
        float seconds = ((UpdateTime - Args.Delay) * TimeScale) - Tuning.m_BlockFulldownstepFreezeTime;
        float turns = Math.Max(0, seconds / Tuning.m_BlockFulldownstepMoveSecondPerTurn);
        if (Args.IsInStep) return MostStepsPerTurn * (turns < RunUpTurns ? turns * turns / (2 * RunUpTurns) : turns - (RunUpTurns / 2));

        // New blocks queue up below the board, a cell apart. Only they begin later than at the first step.
        return QvPuzzleUtil.ConvertTimeToDistance(turns - (_path[0].turn * QueueLagTurns));
    }

    private void Squeeze(bool isSideStepping)
    {
        float change = (isSideStepping ? -SqueezePerSecond : RelaxPerSecond) * Time.Delta * TimeScale;
        float scale = Math.Clamp(_scale + change, SqueezedScale, 1);
        if (scale == _scale) return;

        if (_scale == 1) Block.ModSpriteDepthFromMax(0);
        Block.SetScale(_scale = scale);
    }
}
