namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A match pass is over.</summary>
public sealed class QVMsgEndMatchBlocks() : QVMessagePacket((int)MsgType.EndMatchBlocks)
{
    public int MatchComboCount { get; set; }

    public bool IsSuccessMatch { get; set; }
}
