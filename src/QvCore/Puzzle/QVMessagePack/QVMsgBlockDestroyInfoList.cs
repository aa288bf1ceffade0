using QvCore.Puzzle.Ingame;

namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The blocks that one step destroyed. Some steps send it empty.</summary>
public sealed class QVMsgBlockDestroyInfoList() : QVMessagePacket((int)MsgType.BlockDestroyInfoList)
{
    public List<BlockDestroyInfo> BlockDestroyInfos { get; } = [];

    public void AddData(BlockDestroyInfo info) => BlockDestroyInfos.Add(info);

    /// <summary>A destroyed block as it was before it left the board.</summary>
    public sealed class BlockDestroyInfo(QV3MBlock block, QV3MBlockExtInfo extInfo, EBlockDestroyReason destroyReason, float delayTime)
    {
        public uint BlockId { get; } = block.GetID();

        public int CoordX { get; } = block.GetCoord().x;

        public int CoordY { get; } = block.GetCoord().y;

        public BlockType BlockType { get; } = block.GetBlockType();

        public BlockTypeExt BlockExtType { get; } = block.GetBlockTypeExt();

        public EBlockDestroyReason DestroyReason { get; } = destroyReason;

        public int MatchedId { get; } = extInfo.MatchedId;

        public QVBlockMatchType MatchedLogic { get; } = extInfo.MatchedLogic;

        public long CreatedEntityID { get; } = block.created_entityID;

        public int GimmickMaxTurn { get; } = block.GimmickMaxTurn;

        public int GimmickDataValue02 { get; } = block.GimmickDataValue02;

        public int GimmickDataValue03 { get; } = block.GimmickDataValue03;

        public int CurrRemainTurn { get; } = block.CurrRemainTurn;

        public int GimmickCurrValue02 { get; } = block.GimmickCurrValue02;

        public int GimmickCurrValue03 { get; } = block.GimmickCurrValue03;

        public float DelayTime { get; } = delayTime;

        public QVCoordinate Coord => new(CoordX, CoordY);
    }
}
