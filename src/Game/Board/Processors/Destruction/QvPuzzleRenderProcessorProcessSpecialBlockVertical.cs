using Game.Board.Events;

namespace Game.Board.Processors.Destruction;

/// <summary>The sweep of a stripe along its column.</summary>
internal sealed class QvPuzzleRenderProcessorProcessSpecialBlockVertical : ProcessorOf<QvPuzzleRenderProcessorDataProcessSpecialBlock02>
{
    protected override void Do_StartDirect() => Effects.CreateBlockStripeEffect(Data.TargetBlockType, Data.TargetExtType, WorldPosition(Data.Coord), true);
}
