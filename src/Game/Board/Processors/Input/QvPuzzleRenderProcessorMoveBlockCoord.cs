using Game.Board.Events;

namespace Game.Board.Processors.Input;

/// <summary>A butterfly flies a row up, or the block above makes way for it.</summary>
internal sealed class QvPuzzleRenderProcessorMoveBlockCoord : ProcessorOf<QvPuzzleRenderProcessorDataMoveBlockCoord>
{
    /// <summary>Nobody pushes these blocks, so the eye needs longer to find them than after a swap.</summary>
    private const float Leisure = 1.6f;

    protected override void Do_StartDirect()
    {
        if (Blocks.GetRenderBlock(Data.SrcID) is not { } block) return;

        DirectSwapSuccess(block, Data.Coord, 0, Tuning.m_BlockSwapMoveTime * Leisure, isForward: Data.Coord.y < block.CoordY);
        Blocks.SetRenderBlockInCoord(block, Data.Coord);
    }
}
