namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The turn has begun and takes input.</summary>
public sealed class QVMsgStartTurn() : QVMessagePacket((int)MsgType.StartTurn);
