namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A skill has destroyed the blocks of one colour.</summary>
public sealed class QVMsgEndSameColorBlocksDestroy() : QVMessagePacket((int)MsgType.EndSameColorBlockDestroy)
{
    public bool IsSuccess { get; set; }
}
