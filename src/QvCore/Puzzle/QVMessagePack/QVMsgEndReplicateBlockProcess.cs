namespace QvCore.Puzzle.QVMessagePack;

/// <summary>Webs and swamps have spread.</summary>
public sealed class QVMsgEndReplicateBlockProcess() : QVMessagePacket((int)MsgType.EndReplicateBlockProcess)
{
    public bool IsSuccess { get; set; }
}
