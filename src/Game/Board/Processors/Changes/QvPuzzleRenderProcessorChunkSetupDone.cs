using Game.Board.Events;

namespace Game.Board.Processors.Changes;

/// <summary>The flash with which a hero's skill has changed a block.</summary>
internal sealed class QvPuzzleRenderProcessorChunkSetupDone : ProcessorOf<QvRenderProcessorDataChunkSetupDone>
{
    protected override void Do_StartDirect() => WaitEndTime = Effects.CreateChangeSpecialBlockDone(Data.ChunkType, WorldPosition(Data.Coord));
}
