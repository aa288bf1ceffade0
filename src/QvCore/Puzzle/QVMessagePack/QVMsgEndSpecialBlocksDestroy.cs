namespace QvCore.Puzzle.QVMessagePack;

/// <summary>All special blocks were fired.</summary>
public sealed class QVMsgEndSpecialBlocksDestroy() : QVMessagePacket((int)MsgType.EndSpecialBlocksDestroy)
{
    public bool IsSuccess { get; set; }
}
