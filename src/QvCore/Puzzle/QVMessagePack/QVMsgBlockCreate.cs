namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A block came onto the board or was changed into another by a skill.</summary>
public sealed class QVMsgBlockCreate() : QVMessagePacket((int)MsgType.BlockCreate)
{
    public uint BlockId { get; set; }

    public BlockType BlockType { get; set; }

    public BlockTypeExt BlocktypeExt { get; set; }

    public int Hp { get; set; }

    public int LeftTurn { get; set; }

    public int Value02 { get; set; }
}
