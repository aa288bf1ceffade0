/*
 * Shows a refused swap, in one of two ways. If both blocks can move, each gets the SwapFailed
 * state towards the other's cell; if either is locked, no state changes and the blocks only rattle
 * or lean. The cells stay as they are in both cases.
 */
using Game.Board.Blocks;
using Game.Board.Events;
using Game.Board.States;
using QvCore.Puzzle.Ingame;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Input;

/// <summary>Two blocks start to change places and spring back. What is locked only rattles, and the other leans against it.</summary>
internal sealed class QvPuzzleRenderProcessorSwapFailed : ProcessorOf<QvPuzzleRenderProcessorDataSwapFailed>
{
    protected override void Do_StartDirect()
    {
        if (Blocks.GetRenderBlock(Data.SrcID) is not { } source || Blocks.GetRenderBlock(Data.DestID) is not { } target) return;

        PlayClip(ClipName.SWAP_FAILED);
        if (IsLocked(source) || IsLocked(target))
        {
            // With only the target locked, the source leans and the target rattles; with only the
            // source locked, it rattles and the target stays still.
            Refuse(source, target);
            if (IsLocked(target)) target.Rattle();
            return;
        }

        float moveTime = Tuning.m_BlockSwapFailedMoveTime;
        source.SetCurrentState(source.States.SwapFailed, new QvRenderBlockStateArgsSwapFailed(target.Coord, moveTime, Forward: true));
        target.SetCurrentState(target.States.SwapFailed, new QvRenderBlockStateArgsSwapFailed(source.Coord, moveTime, Forward: false));
        Effects.CreateBlockSwapMove(WorldPosition(source.Coord), WorldPosition(target.Coord), moveTime / 2, false);
    }

    private static void Refuse(QvRenderBlock source, QvRenderBlock target)
    {
        if (IsLocked(source)) source.Rattle();
        else source.LeanTowards(target.Coord, Tuning.m_BlockSwapReserveMoveFactor, Tuning.m_BlockSwapReserveMoveTime);
    }

    private static bool IsLocked(QvRenderBlock block) => !QV3MBlockUtil.IsFallBlockType(block.BlockType, block.BlockTypeExt, block.Look.Cover);
}
