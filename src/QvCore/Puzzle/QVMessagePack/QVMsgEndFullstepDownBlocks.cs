namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The fall and the refill are over.</summary>
public sealed class QVMsgEndFullstepDownBlocks() : QVMessagePacket((int)MsgType.EndFullstepDownBlocks);
