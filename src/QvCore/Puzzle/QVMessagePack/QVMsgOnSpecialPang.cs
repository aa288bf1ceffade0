namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A stripe fires, alone or in a merge.</summary>
public sealed class QVMsgOnSpecialPang() : QVMessagePacket((int)MsgType.OnSpecialBlockPang)
{
    public QvPuzzleRenderProcessorType eSpecialRenderType { get; set; }

    public BlockType eBlockType { get; set; }

    public BlockTypeExt BlockTypeExt { get; set; }

    public int nCordinateX { get; set; }

    public int nCordinateY { get; set; }

    public float fDelay { get; set; }

    public int Value03 { get; set; }
}
