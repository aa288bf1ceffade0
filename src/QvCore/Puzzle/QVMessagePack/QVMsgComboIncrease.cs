namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The combo of the turn has grown.</summary>
public sealed class QVMsgComboIncrease() : QVMessagePacket((int)MsgType.OnComboIncrease)
{
    public int MatchComboCount { get; set; }
}
