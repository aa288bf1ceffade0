using QvCore.Puzzle.Ingame;

namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A skill has done its work on the board.</summary>
public sealed class QVMsgUserInputSuccessSkill() : QVMessagePacket((int)MsgType.UserInputSuccessSkill)
{
    public long EntityID { get; set; }

    public List<QV3MBlock>? ChangedBlockInfo { get; set; }
}
