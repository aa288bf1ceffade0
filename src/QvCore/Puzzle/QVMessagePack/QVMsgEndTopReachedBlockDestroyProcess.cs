namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The blocks that reached the top were destroyed.</summary>
public sealed class QVMsgEndTopReachedBlockDestroyProcess() : QVMessagePacket((int)MsgType.EndButterflyBlockReachedDestroyProcess)
{
    public bool IsSuccess { get; set; }

    public int DestroyedBlockCount { get; set; }
}
