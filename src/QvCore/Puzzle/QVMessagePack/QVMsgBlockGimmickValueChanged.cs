using QvCore.Puzzle.Ingame;

namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A gimmick value of a block has changed.</summary>
public sealed class QVMsgBlockGimmickValueChanged() : QVMessagePacket((int)MsgType.BlockGimmickValueChanged)
{
    public uint BlockId { get; set; }

    public QV3MBlock? Block { get; set; }

    public BlockType BlockType { get; set; }

    public BlockTypeExt BlockTypeExt { get; set; } = BlockTypeExt.Normal;

    public int Value02 { get; set; }

    public int Value03 { get; set; }
}
