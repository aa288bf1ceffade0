/*
 * Slides two blocks into each other's cells and records the exchange at once, ahead of the
 * picture. WaitEndTime stays zero, so the processor ends at its first update while the slides go
 * on.
 */
using Game.Board.Events;
using QvCore.Puzzle.Common;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Input;

/// <summary>Two blocks slide into each other's cells.</summary>
internal sealed class QvPuzzleRenderProcessorSwapSuccess : ProcessorOf<QvPuzzleRenderProcessorDataSwapSuccess>
{
    // The blocks wait until the cat's paw has reached them, and move at its pace.
    private const float CatHandDelay = 0.25f;
    private const float CatHandMoveTime = 0.3f;

    protected override void Do_StartDirect()
    {
        if (Blocks.GetRenderBlock(Data.SrcID) is not { } source || Blocks.GetRenderBlock(Data.DestID) is not { } target) return;

        (QVCoordinate from, QVCoordinate to) = (source.Coord, target.Coord);
        (float delay, float moveTime) = Data.IsCatHand ? (CatHandDelay, CatHandMoveTime) : (0, Tuning.m_BlockSwapMoveTime);
        // Both slides come before the cells are set: DirectSwapSuccess takes the block's present
        // Coord as its starting point, which would otherwise already be the destination.
        DirectSwapSuccess(source, to, delay, moveTime, isForward: true);
        DirectSwapSuccess(target, from, delay, moveTime, isForward: false);
        Blocks.SetRenderBlockInCoord(source, to);
        Blocks.SetRenderBlockInCoord(target, from);
        PlayClip(ClipName.SWAP_SUCCESS);
        Effects.CreateBlockSwapMove(WorldPosition(from), WorldPosition(to), moveTime, Data.IsCatHand);
    }
}
