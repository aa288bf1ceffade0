namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The butterflies have moved.</summary>
public sealed class QVMsgEndButterflyBlockMoveProcess() : QVMessagePacket((int)MsgType.EndButterFlyBlockMoveProcess)
{
    public bool IsSuccess { get; set; }

    public int DestroyedBlockCount { get; set; }
}
