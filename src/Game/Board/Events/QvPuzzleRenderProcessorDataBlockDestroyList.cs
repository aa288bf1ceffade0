using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>Blocks that are hit by something other than a match.</summary>
internal sealed class QvPuzzleRenderProcessorDataBlockDestroyList() : BlockListData(QvPuzzleRenderProcessorType.BlockDestroyList)
{
    public bool IsNeedSound { get; private set; }

    public void Set(List<QV3MBlockExtInfo> blocks, bool isNeedSound)
    {
        Set(blocks);
        IsNeedSound = isNeedSound;
    }
}
