using Game.Board.Events;
using Game.Board.Sounds;
using Game.Board.States;

namespace Game.Board.Processors.Destruction;

/// <summary>Blocks that a special block, a skill or a neighbouring match has hit.</summary>
internal sealed class QvPuzzleRenderProcessorBlockDestroyList : DestroyProcessor<QvPuzzleRenderProcessorDataBlockDestroyList>
{
    protected override void Do_StartDirect()
    {
        StartDestroyBlockDirect(BurstKind.Hit);
        if (Data.IsNeedSound && Data.Blocks.Count > 0) Services.Sounds.PlaySound(QfIngameSoundType.Block_Destroy);
    }
}
