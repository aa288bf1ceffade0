namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The turn-counting gimmicks have counted down.</summary>
public sealed class QVMsgEndBlockTurnProcess() : QVMessagePacket((int)MsgType.EndBlockTurnProcess)
{
    public int DestroyedBlockCount { get; set; }

    public bool IsSuccess { get; set; }
}
