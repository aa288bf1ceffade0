using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A stripe merged with a colour gem clears three rows or three columns. Both directions are of one kind.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessStripeColorGem() : CellData(QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_StripeColorGem_Horiziontal)
{
    public BlockType SrcBlockType { get; private set; }
    public bool IsHoriziontal { get; private set; }

    public void Set(BlockType srcBlockType, QVCoordinate coord, bool isHorizontal)
    {
        Set(coord);
        (SrcBlockType, IsHoriziontal) = (srcBlockType, isHorizontal);
    }
}
