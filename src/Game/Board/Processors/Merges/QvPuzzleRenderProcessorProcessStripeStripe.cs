/*
 * Shakes the board lightly and draws two stripe effects from one cell in one block type. The last
 * argument is false for the row and true for the column, as with single stripes.
 */
using Game.Board.Events;
using QvCore.Puzzle.Common;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Merges;

/// <summary>Two sweeps that cross in one cell.</summary>
internal sealed class QvPuzzleRenderProcessorProcessStripeStripe : ProcessorOf<QvPuzzleRenderProcessorDataProcessStripeStripe>
{
    protected override void Do_StartDirect()
    {
        ShakeBoard(isHeavy: false);
        PlayClip(ClipName.SPECIAL_MERGE_VERTICAL_HORIZONTAL);
        Effects.CreateBlockStripeEffect(Data.StripeBlockType, BlockTypeExt.Horizontal, WorldPosition(Data.Coord), false);
        Effects.CreateBlockStripeEffect(Data.StripeBlockType, BlockTypeExt.Vertical, WorldPosition(Data.Coord), true);
    }
}
