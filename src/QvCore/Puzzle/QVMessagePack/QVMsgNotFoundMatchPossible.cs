namespace QvCore.Puzzle.QVMessagePack;

/// <summary>No shuffle gave a board with a possible move.</summary>
public sealed class QVMsgNotFoundMatchPossible() : QVMessagePacket((int)MsgType.NotFoundMatchPossible)
{
    public int SuffleLoopCount { get; set; }
}
