using Game.Board.Events;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Input;

/// <summary>The touched block leans towards its neighbour: the board has felt the finger, but cannot take a move now.</summary>
internal sealed class QvPuzzleRenderProcessorReserveSwap : ProcessorOf<QvPuzzleRenderProcessorDataReserveSwap>
{
    protected override void Do_StartDirect()
    {
        if (!Data.IsForward || Blocks.GetRenderBlock(Data.SrcID) is not { } source || Blocks.GetRenderBlock(Data.DestID) is not { } target) return;

        source.LeanTowards(target.Coord, Tuning.m_BlockSwapReserveMoveFactor, Tuning.m_BlockSwapReserveMoveTime);
        PlayClip(ClipName.SWAP_FAILED);
    }
}
