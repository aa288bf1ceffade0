namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A skill has destroyed the blocks with certain extensions.</summary>
public sealed class QVMsgEndSameExtBlocksAllDestroy() : QVMessagePacket((int)MsgType.EndSameExtBlocksAllDestroy)
{
    public bool IsSuccess { get; set; }

    public BlockTypeExt[]? BlockTypeExts { get; set; }
}
