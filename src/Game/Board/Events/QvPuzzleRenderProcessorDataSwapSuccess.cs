using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>Two blocks change places, pushed by the player or by the cat's paw.</summary>
internal sealed class QvPuzzleRenderProcessorDataSwapSuccess() : BlockPairData(QvPuzzleRenderProcessorType.SwapSuccess)
{
    public bool IsCatHand { get; private set; }

    public void Set(uint srcID, uint destID, bool isCatHand)
    {
        Set(srcID, destID);
        IsCatHand = isCatHand;
    }
}
