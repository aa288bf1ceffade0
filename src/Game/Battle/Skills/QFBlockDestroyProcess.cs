using Game.Board;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills;

/// <summary>A destroyed block, or a square of four, that strikes.</summary>
/// <param name="UId">The id of the block.</param>
/// <param name="ReinforceVal">The share by which a reinforced block strikes harder.</param>
/// <param name="FireDelay">Seconds until it is seen to strike.</param>
public sealed record QFBlockDestroyProcess(
    BlockCategory DamageType, BlockType BlockType, BlockTypeExt BlockTypeExt, EBlockDestroyReason DestroyReason, uint UId, int CoordX, int CoordY,
    float ReinforceVal, float FireDelay)
{
    public QFBlockDestroyProcess(BlockCategory type, QVMsgBlockDestroyInfoList.BlockDestroyInfo info)
        : this(
            type, info.BlockType, info.BlockExtType, info.DestroyReason, info.BlockId, info.CoordX, info.CoordY, IngameUtil.GetReinforceValue(info),
            info.DelayTime + (info.BlockExtType == BlockTypeExt.ColorGem ? QvClientPuzzlePropertyData.Instance.m_CandyBlockDestroyDelayTime : 0))
    {
    }
}
