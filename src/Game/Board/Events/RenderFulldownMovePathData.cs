using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>One block of a fall: what and where it is afterwards, and its way there.</summary>
internal sealed class RenderFulldownMovePathData
{
    public BlockSnapshot ExtInfo { get; private set; }

    public List<QV3MBlock.Record> MovePath { get; } = new(QV3MBlockDefines.MovePathCapacityCount);

    /// <summary>Seconds before the block starts.</summary>
    public float Delay { get; private set; }

    public void Set(QV3MBlock block, float delay)
    {
        ExtInfo = BlockSnapshot.Of(block);
        Delay = delay;
        MovePath.Clear();
        for (int i = 0; i < block.GetMovePathLength(); i++) MovePath.Add(block.GetMovePath(i));
    }
}
