/*
 * Runs two phases on one timer, told apart by _hasArrived. The trail flies until
 * m_ChangeRandomSpecialBlockMoveTime has passed; then the block changes with a flash, and the end
 * flag follows after m_ChangeSpecialBlockProcessDelayTime more.
 */
using Game.Board.Blocks;
using Game.Board.Events;
using QvCore.Puzzle.Common;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Changes;

/// <summary>The trail of a hero's skill flies to a block, which changes when it arrives.</summary>
internal sealed class QvPuzzleRenderProcessorChangeSpecialBlock : ProcessorOf<QvPuzzleRenderProcessorDataChangeSpecialBlock>
{
    private bool _hasArrived;

    protected override void Do_StartDirect()
    {
        // If this were still true from an earlier run, Do_Update would skip the arrival and the
        // block would keep its old look.
        _hasArrived = false;
        BlockLook look = Data.ExtInfo.Look;
        if (look.BlockTypeExt is not (BlockTypeExt.VenakaVertical or BlockTypeExt.VenakaHorizontal)) PlayClip(ClipName.BONUS_BLOCK_CREATE);
        Effects.CreateChangeSpecialBlockMoveToTarget(Data.ChunkType, Data.StartWorldPos, WorldPosition(Data.ExtInfo.Coord), look.BlockType);
    }

    protected override void Do_Update()
    {
        if (_hasArrived)
        {
            if (UpdateTime > Tuning.m_ChangeSpecialBlockProcessDelayTime) SetEndDirectFlag();
            return;
        }

        if (UpdateTime <= Tuning.m_ChangeRandomSpecialBlockMoveTime) return;
        _hasArrived = true;
        // The second delay counts from the arrival, not from the start of the flight.
        ResetUpdateTime();
        // If the block isn't found, the change is skipped but the flash still plays at its cell.
        Blocks.GetRenderBlock(Data.ExtInfo.ID)?.ChangeTo(Data.ExtInfo.Look);
        Effects.CreateChangeSpecialBlockDone(Data.ChunkType, WorldPosition(Data.ExtInfo.Coord));
    }
}
