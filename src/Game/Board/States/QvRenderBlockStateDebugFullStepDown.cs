using Game.Board.Blocks;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.States;

/// <summary>For whoever looks for a fault in the falls: the block stands where it was after one turn of its fall, until it is shown another.</summary>
internal sealed class QvRenderBlockStateDebugFullStepDown(QvRenderBlock block) : StateWith<QvRenderBlockStateArgsDebugFullStepDown>(block)
{
    /// <summary>The event that lent the path is used again meanwhile.</summary>
    private readonly List<QV3MBlock.Record> _path = [];

    /// <param name="turn">Below 0 for where the fall began. In a turn in which it did not move, the block stays where it is.</param>
    public void SetTurn(int turn)
    {
        if (turn < 0) Stand(_path[0].sCoord);
        else if (turn > _path[^1].turn) Stand(_path[^1].eCoord);
        else if (_path.FindIndex(step => step.turn == turn) is >= 0 and var index) Stand(_path[index].eCoord);
    }

    public void SetEndDirect()
    {
        Stand(_path[^1].eCoord);
        SetEndStateFlag();
    }

    public override void Exit() => Block.ResetUIBlockPosByCurrCoord();

    protected override void Do_Enter()
    {
        _path.Clear();
        _path.AddRange(Args.MovePath);
        SetTurn(-1);
        Block.SetVisible(true);
    }

    protected override void Do_Update()
    {
    }

    private void Stand(QVCoordinate cell) => Block.SetUIBlockPositionByCoord(QVPuzzleUtil.ToVector2(cell));
}
