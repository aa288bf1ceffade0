using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;

namespace Battle.Tests.Board;

/// <summary>Boards written as text, one string for each row.</summary>
internal static class Stages
{
    /// <summary>
    /// A colour (R, G, B, Y, P) may be followed by - or | for a stripe, * for a colour gem, ^ for a missile, ! for a bomb, &amp; for a chain.
    /// E is an enemy's gun, S a stone of two points, X a crate of five, W a swamp, # a hole, and a dot is filled by the rules.
    /// </summary>
    public static QvPuzzleSettingData Of(params string[] rows)
    {
        string[][] cells = [.. rows.Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        QvPuzzleSettingData stage = QvPuzzleDataFactory.GenerateIngameData(cells[0].Length, cells.Length);
        for (int y = 0; y < cells.Length; y++)
        {
            for (int x = 0; x < cells[y].Length; x++)
            {
                if (cells[y][x] != ".") stage.StageMapInfo.BlockInfoList.Add(Read(x, y, cells[y][x]));
            }
        }

        return stage;
    }

    /// <summary>The largest board, full of special blocks. Swapping the two gems in its middle sets all of them off.</summary>
    public static QvPuzzleSettingData Fireworks() => Of([.. Enumerable.Range(0, QV3MBlockDefines.MaxBoardHeight).Select(y =>
        string.Join(' ', Enumerable.Range(0, QV3MBlockDefines.MaxBoardWidth).Select(x =>
            $"{"RGBYP"[(x + (2 * y)) % 5]}{(y == 5 && x is 4 or 5 ? '*' : "-|^"[(x + y) % 3])}")))]);

    private static QVIngameSettingBlockInfo Read(int x, int y, string cell) => cell[0] switch
    {
        '#' => new(x, y, BlockType.Unusable, BlockTypeExt.None),
        'E' => new(x, y, BlockType.Gimmick, BlockTypeExt.EnemyCanon),
        'S' => new(x, y, BlockType.Gimmick, BlockTypeExt.Stone, hp: 2),
        'X' => new(x, y, BlockType.Gimmick, BlockTypeExt.Box, hp: 5, dmgByAroundBlockType: BlockDamagedByAroundType.AnyBlock),
        'W' => new(x, y, BlockType.Gimmick, BlockTypeExt.Swamp, hp: 2),
        _ when cell.EndsWith('&') => new(x, y, ColorOf(cell), BlockTypeExt.Normal, 1, BlockCoveredType.Chain, 1),
        _ => new(x, y, ColorOf(cell), cell[^1] switch
        {
            '-' => BlockTypeExt.Horizontal,
            '|' => BlockTypeExt.Vertical,
            '*' => BlockTypeExt.ColorGem,
            '^' => BlockTypeExt.Missile,
            '!' => BlockTypeExt.ColorBomb,
            _ => BlockTypeExt.Normal,
        }),
    };

    private static BlockType ColorOf(string cell) => BlockType.Red + "RGPYB".IndexOf(cell[0], StringComparison.Ordinal);
}
