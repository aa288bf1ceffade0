using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace QvCore.Tests;

/// <summary>
/// Boards as text, one row a line and the top row first: colours R G P Y B, gold D, empty ".", unusable "x", stone S, box O, swamp M,
/// red butterfly F.
/// A special block has its sign behind the colour: "-" horizontal, "|" vertical, "*" colour gem, "o" missile. A "w" in front is a web.
/// </summary>
internal static class BoardText
{
    private const string SpecialSigns = " -|*o";

    private static readonly (char Sign, BlockType Type, BlockTypeExt Ext, int Hp)[] Kinds =
    [
        ('R', BlockType.Red, BlockTypeExt.Normal, 1),
        ('G', BlockType.Green, BlockTypeExt.Normal, 1),
        ('P', BlockType.Purple, BlockTypeExt.Normal, 1),
        ('Y', BlockType.Yellow, BlockTypeExt.Normal, 1),
        ('B', BlockType.Blue, BlockTypeExt.Normal, 1),
        ('D', BlockType.Gold, BlockTypeExt.Normal, 1),
        ('.', BlockType.Empty, BlockTypeExt.Normal, 0),
        ('x', BlockType.Unusable, BlockTypeExt.Normal, 0),
        ('S', BlockType.Gimmick, BlockTypeExt.Stone, 1),
        ('O', BlockType.Gimmick, BlockTypeExt.Box, 1),
        ('M', BlockType.Gimmick, BlockTypeExt.Swamp, 2),
        ('F', BlockType.Red, BlockTypeExt.ButterFly, 1),
    ];

    public static QV3MBoard Create(string text)
    {
        var board = new QV3MBoard();
        Fill(board, text);
        return board;
    }

    /// <summary>Gives a board the size and the blocks of the text.</summary>
    public static void Fill(QV3MBoard board, string text)
    {
        string[][] rows = Split(text);
        board.InitBoardInfo(rows[0].Length, rows.Length);
        for (int y = 0; y < rows.Length; y++)
        {
            for (int x = 0; x < rows[y].Length; x++) Set(board.GetBlock(x, y)!, rows[y][x]);
        }
    }

    /// <summary>The board in the notation of <see cref="Create"/>, for comparison with <see cref="Tidy"/>.</summary>
    public static string Write(QV3MBoard board) => string.Join('\n', Enumerable.Range(0, board.MaxHeight)
        .Select(y => string.Join(' ', Enumerable.Range(0, board.MaxWidth).Select(x => Write(board.GetBlock(x, y)!)))));

    /// <summary>The text as <see cref="Write(QV3MBoard)"/> would write it, whatever its spaces.</summary>
    public static string Tidy(string text) => string.Join('\n', Split(text).Select(row => string.Join(' ', row)));

    private static string[][] Split(string text) => text.Split(['\n', '/'], StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
        .Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();

    private static void Set(QV3MBlock block, string cell)
    {
        string sign = cell.TrimStart('w');
        (_, BlockType type, BlockTypeExt ext, int hp) = Kinds.Single(kind => kind.Sign == sign[0]);
        if (sign.Length > 1) ext = BlockTypeExt.Normal + SpecialSigns.IndexOf(sign[1]);
        block.SetBlockInfo(type, ext, BlockCoveredType.None, hp, 0);
        if (ext == BlockTypeExt.Box) block.SetBlockDamagedByAroundType(BlockDamagedByAroundType.AnyBlock);
        if (sign == cell) return;
        block.SetBlockTypeProp(BlockCoveredType.SpiderWeb);
        block.InitPropHPInfo(1);
    }

    public static string Write(QV3MBlock block)
    {
        string cover = block.IsCoveredBlock() ? "w" : "";
        (char sign, _, _, _) = Kinds.FirstOrDefault(kind => kind.Type == block.GetBlockType() && kind.Ext == block.GetBlockTypeExt());
        if (sign != 0) return cover + sign;
        sign = Kinds.FirstOrDefault(kind => kind.Type == block.GetBlockType()).Sign;
        return block.IsDestroyPossibleSpecialBlock() && QV3MBlockUtil.IsMergeableType(block.GetBlockTypeExt())
            ? $"{cover}{sign}{SpecialSigns[block.GetBlockTypeExt() - BlockTypeExt.Normal]}"
            : $"{cover}{block.GetBlockType()}/{block.GetBlockTypeExt()}";
    }
}
