namespace QvCore.Puzzle.QVMessagePack;

/// <summary>Special blocks were put on the board.</summary>
public sealed class QVMsgEndMakeSpecialBlocks() : QVMessagePacket((int)MsgType.EndMakeSpecialBlocks)
{
    public int makeCount { get; set; }

    public int value { get; set; }

    public BlockTypeExt BlockTypeExt { get; set; }
}
