using System.Numerics;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>The blocks that a shuffle moved, each with its new cell.</summary>
internal sealed class QvPuzzleRenderProcessorDataShuffle() : BlockListData(QvPuzzleRenderProcessorType.Shuffle)
{
    /// <summary>The middle of the shuffled area, in cells.</summary>
    public Vector2 Center { get; private set; }

    public void Set(QV3MBoard board, int minX, int maxX, int minY, int maxY)
    {
        Center = new Vector2(minX + maxX - 1, minY + maxY - 1) / 2;
        Blocks.Clear();
        foreach (QV3MBlock block in board.BlockList)
        {
            if (block.IsPossibleShuffleBlock()) Blocks.Add(BlockSnapshot.Of(block));
        }
    }
}
