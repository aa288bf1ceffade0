namespace QvCore.Puzzle.QVMessagePack;

/// <summary>Asks for a rise of the skill gauge.</summary>
public sealed class QVMsgRequestSkillGaugeUp() : QVMessagePacket((int)MsgType.RequestSkillGuage)
{
    public BlockType eBlockType { get; set; }

    public int nCordinateX { get; set; }

    public int nCordinateY { get; set; }
}
