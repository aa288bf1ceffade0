using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A swap that the player tried while the board took no input.</summary>
internal sealed class QvPuzzleRenderProcessorDataReserveSwap() : BlockPairData(QvPuzzleRenderProcessorType.ReserveSwap)
{
    public bool IsForward { get; private set; }

    public void Set(uint srcID, uint destID, bool isForward)
    {
        Set(srcID, destID);
        IsForward = isForward;
    }
}
