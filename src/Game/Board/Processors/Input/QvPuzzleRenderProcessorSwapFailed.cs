using Game.Board.Events;
using Game.Board.States;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Input;

/// <summary>Two blocks start to change places and spring back.</summary>
internal sealed class QvPuzzleRenderProcessorSwapFailed : ProcessorOf<QvPuzzleRenderProcessorDataSwapFailed>
{
    protected override void Do_StartDirect()
    {
        if (Blocks.GetRenderBlock(Data.SrcID) is not { } source || Blocks.GetRenderBlock(Data.DestID) is not { } target) return;

        float moveTime = Tuning.m_BlockSwapFailedMoveTime;
        source.SetCurrentState(source.States.SwapFailed, new QvRenderBlockStateArgsSwapFailed(target.Coord, moveTime, Forward: true));
        target.SetCurrentState(target.States.SwapFailed, new QvRenderBlockStateArgsSwapFailed(source.Coord, moveTime, Forward: false));
        PlayClip(ClipName.SWAP_FAILED);
        Effects.CreateBlockSwapMove(WorldPosition(source.Coord), WorldPosition(target.Coord), moveTime / 2, false);
    }
}
