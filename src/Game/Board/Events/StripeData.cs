/*
 * Adds the stripe's two types to the cell of CellData; the row and column events derive from it
 * and differ only in the processor type they pass.
 */
using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A stripe that sweeps from a cell.</summary>
internal abstract class StripeData(QvPuzzleRenderProcessorType processorType) : CellData(processorType)
{
    public BlockType TargetBlockType { get; private set; }
    public BlockTypeExt TargetExtType { get; private set; }

    public void Set(QVCoordinate coord, BlockType blockType, BlockTypeExt extType)
    {
        Set(coord);
        (TargetBlockType, TargetExtType) = (blockType, extType);
    }
}
