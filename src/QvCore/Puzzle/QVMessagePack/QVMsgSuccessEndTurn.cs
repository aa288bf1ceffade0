namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The turn is over.</summary>
public sealed class QVMsgSuccessEndTurn() : QVMessagePacket((int)MsgType.SuccessEndTurn)
{
    public int ComboCount { get; set; }
}
