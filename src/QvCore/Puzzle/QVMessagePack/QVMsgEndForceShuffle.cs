namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The board was shuffled.</summary>
public sealed class QVMsgEndForceShuffle() : QVMessagePacket((int)MsgType.EndForceShuffle);
