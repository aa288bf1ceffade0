/*
 * Shakes the board lightly and draws the cross blast; with WaitEndTime left at zero, it ends at
 * its first update.
 */
using Game.Board.Events;

namespace Game.Board.Processors.Destruction;

/// <summary>The cross-shaped blast of a missile.</summary>
internal sealed class QvPuzzleRenderProcessorProcessSpecialBlockMissile : ProcessorOf<QvPuzzleRenderProcessorDataProcessSpecialBlock04>
{
    protected override void Do_StartDirect()
    {
        ShakeBoard(isHeavy: false);
        Effects.CreateGimmickCrossBoom(WorldPosition(Data.Coord));
    }
}
