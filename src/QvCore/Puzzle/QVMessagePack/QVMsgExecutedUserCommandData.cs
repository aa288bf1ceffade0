using QvCore.Puzzle.Ingame.Command;

namespace QvCore.Puzzle.QVMessagePack;

/// <summary>An input was accepted. With the seed, these steps reproduce the game.</summary>
public sealed class QVMsgExecutedUserCommandData() : QVMessagePacket((int)MsgType.ExecutedUserCommandData)
{
    public QvInputCommandType CommandType { get; set; }

    public uint Value1 { get; set; }

    public uint Value2 { get; set; }

    public uint Value3 { get; set; }
}
