using Game.Board.Events;

namespace Game.Board.Processors.Destruction;

/// <summary>The sweep of a stripe along its row. The blocks that it hits come as events of their own, as with all special blocks.</summary>
internal sealed class QvPuzzleRenderProcessorProcessSpecialBlockHorizontal : ProcessorOf<QvPuzzleRenderProcessorDataProcessSpecialBlock01>
{
    protected override void Do_StartDirect() => Effects.CreateBlockStripeEffect(Data.TargetBlockType, Data.TargetExtType, WorldPosition(Data.Coord), false);
}
