namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A match or a destruction made a special block.</summary>
public sealed class QVMsgOnMakeSpecialBlock() : QVMessagePacket((int)MsgType.OnMakeSpecialBlock)
{
    public BlockTypeExt BlockTypeExt { get; set; }

    public QVCoordinate Coordinate { get; set; }
}
