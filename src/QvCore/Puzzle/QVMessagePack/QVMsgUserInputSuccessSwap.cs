namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A swap or a tap was accepted and the input phase has ended.</summary>
public sealed class QVMsgUserInputSuccessSwap() : QVMessagePacket((int)MsgType.UserInputSuccessSwap);
