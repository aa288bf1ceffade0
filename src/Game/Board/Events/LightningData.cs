using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>Bolts from one cell that strike the blocks of the list, each at its directing time.</summary>
internal abstract class LightningData(QvPuzzleRenderProcessorType processorType) : BlockListData(processorType)
{
    public QVCoordinate Origin { get; private set; }
    public BlockType BlockType { get; private set; }

    public void Set(QVCoordinate origin, BlockType blockType, List<QV3MBlockExtInfo> targets)
    {
        Set(targets);
        (Origin, BlockType) = (origin, blockType);
    }
}
