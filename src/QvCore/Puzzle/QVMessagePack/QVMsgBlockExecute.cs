using QvCore.Puzzle.Ingame;

namespace QvCore.Puzzle.QVMessagePack;

/// <summary>A turn-counting gimmick acts, as in each of its turns, or because it was made to.</summary>
public sealed class QVMsgBlockExecute() : QVMessagePacket((int)MsgType.BlockExecute)
{
    public uint BlockId { get; set; }

    public BlockTypeExt BlockTypeExt { get; set; } = BlockTypeExt.Normal;

    public QV3MBlock? Block { get; set; }

    public long createEntityID { get; set; }

    public bool IsInstallTurn { get; set; }
}
