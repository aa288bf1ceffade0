using Game.Board.Events;

namespace Game.Board.Processors.Cues;

/// <summary>Plays a clip at its time among the other events.</summary>
internal sealed class QvPuzzleRenderProcessorPlaySound : ProcessorOf<QvPuzzleRenderProcessorDataPlaySound>
{
    protected override void Do_StartDirect()
    {
        if (Data.ClipName.Length > 0) PlayClip(Data.ClipName);
    }
}
