namespace QvCore.Puzzle.QVMessagePack;

/// <summary>Two special blocks were merged. It arrives when the effect of the merge is over.</summary>
public sealed class QVMsgEndMergeBlock() : QVMessagePacket((int)MsgType.EndMergeBlock)
{
    public BlockTypeExt extType1 { get; set; }

    public BlockTypeExt extType2 { get; set; }

    public int CoordX { get; set; }

    public int CoordY { get; set; }
}
