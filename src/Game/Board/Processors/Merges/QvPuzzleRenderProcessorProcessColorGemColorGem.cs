/*
 * Shakes the board hard, sets off the big blast and stays in play for 0.45 seconds, which keeps
 * IsBlockDirecting true that long.
 */
using Game.Board.Events;

namespace Game.Board.Processors.Merges;

/// <summary>The blast that takes the whole board.</summary>
internal sealed class QvPuzzleRenderProcessorProcessColorGemColorGem : ProcessorOf<QvPuzzleRenderProcessorDataProcessMergeColorGemColorGem>
{
    private const float EndDelay = 0.45f;

    protected override void Do_StartDirect()
    {
        WaitEndTime = EndDelay;
        ShakeBoard(isHeavy: true);
        Effects.CreateBigBoom(WorldPosition(Data.Coord));
    }
}
