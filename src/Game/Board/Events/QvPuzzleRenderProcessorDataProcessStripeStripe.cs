using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>Two merged stripes clear a row and a column.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessStripeStripe() : CellData(QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_StripeStripe)
{
    public BlockType StripeBlockType { get; private set; }

    public void Set(BlockType stripeBlockType, QVCoordinate coord)
    {
        Set(coord);
        StripeBlockType = stripeBlockType;
    }
}
