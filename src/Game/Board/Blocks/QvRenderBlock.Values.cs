using QvCore.Puzzle.Common;

namespace Game.Board.Blocks;

/// <summary>What the block shows now. While a move is shown, that lags behind the rules.</summary>
public sealed partial class QvRenderBlock
{
    /// <summary>The id of the rules' block; 0 while this one waits in the pool.</summary>
    public uint ID { get; private set; }

    /// <summary>The cell in which the block stands or to which it is on its way.</summary>
    public QVCoordinate Coord { get; internal set; } = QVCoordinate.ErrorCoord;

    public int CoordX => Coord.x;
    public int CoordY => Coord.y;

    public BlockLook Look { get; private set; } = BlockLook.Empty;

    public BlockType BlockType => Look.BlockType;
    public BlockTypeExt BlockTypeExt => Look.BlockTypeExt;

    public bool IsVisible { get; private set; }
}
