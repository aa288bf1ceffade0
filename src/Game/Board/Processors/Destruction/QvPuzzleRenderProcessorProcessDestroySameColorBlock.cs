using Game.Board.Events;

namespace Game.Board.Processors.Destruction;

/// <summary>Holds the rules back until a skill has reached its last block. The skill's own effect belongs to the hero.</summary>
internal sealed class QvPuzzleRenderProcessorProcessDestroySameColorBlock : ProcessorOf<QvPuzzleRenderProcessorDataProcessDestroySameColorBlock>
{
    protected override void Do_StartDirect() => WaitEndTime = QvPuzzleUtil.LastDirectingTime(Data.Blocks);
}
