/*
 * Shakes the board hard and draws the wide blast at the event's cell, then ends at its first
 * update.
 */
using Game.Board.Events;

namespace Game.Board.Processors.Merges;

/// <summary>The square blast of two missiles.</summary>
internal sealed class QvPuzzleRenderProcessorProcessMissleMissile : ProcessorOf<QvPuzzleRenderProcessorDataProcessMissileMissile>
{
    protected override void Do_StartDirect()
    {
        ShakeBoard(isHeavy: true);
        Effects.CreateExtendBoom(WorldPosition(Data.Coord));
    }
}
