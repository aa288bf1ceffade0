using QvCore.Puzzle.Ingame.IngameData;

namespace QvCore.Puzzle.Ingame;

/// <summary>Small operations on blocks that several parts of the engine share.</summary>
internal static class QvPuzzleUtil
{
    /// <summary>Puts a fixed block of the stage map onto the board. Gimmicks that count turns start with their usual count.</summary>
    public static void SetBlockSettingInfo(QV3MBlock? block, QVIngameSettingBlockInfo? info)
    {
        if (block == null || info == null) return;

        block.SetBlockType(info.BlockType);
        block.SetBlockTypeExt(info.BlockTypeExt);
        block.SetBlockTypeProp(info.BlockCoveredType);
        block.InitHPInfo(info.BlockType == BlockType.Gimmick ? info.Hp : 1);
        block.InitGimmickTurnValue(QV3MBlockUtil.GetDefaultTurnValue(info.BlockTypeExt));
        block.InitGimmickValue02(info.Value2);
        if (info.BlockCoveredType != BlockCoveredType.None) block.InitPropHPInfo(info.PropHp);
        if (info.dmgByAroundBlockType != BlockDamagedByAroundType.None) block.SetBlockDamagedByAroundType(info.dmgByAroundBlockType);
    }

    /// <summary>Where a diagonal fall step into a cell comes from: the column beside it, one row behind.</summary>
    public static QVCoordinate GetSideStepCoord(QVCoordinate coord, int addFactor) => new(coord.x + addFactor, coord.y + 1);

    /// <summary>
    /// The elements in a mixed order for the eye. It takes nothing from the puzzle's source, and gives the same order
    /// for the same number of elements, so that a replay also looks the same.
    /// </summary>
    public static List<T> Randomize<T>(IReadOnlyCollection<T> sequence)
    {
        var random = new MTRandom((uint)sequence.Count);
        return [.. sequence.OrderBy(_ => random.genrand_int32())];
    }

    /// <summary>Prints the board for a developer: one coloured character per block.</summary>
    public static void PrintBoardConsole(QV3MBoard board)
    {
        for (int y = 0; y < QvPuzzleDefines.INGAME_BOARD_SIZE_Y; y++)
        {
            for (int x = 0; x < QvPuzzleDefines.INGAME_BOARD_SIZE_X; x++)
            {
                QV3MBlock? block = board.GetBlock(x, y);
                if (block == null) continue;

                ConsoleColor before = Console.ForegroundColor;
                Console.ForegroundColor = BlockTypeToColor(block.GetBlockType());
                Console.Write($"{BlockTypeExtToChar(block.GetBlockTypeExt(), block.GetBlockType())} ");
                Console.ForegroundColor = before;
            }

            Console.WriteLine();
        }
    }

    public static char BlockTypeExtToChar(BlockTypeExt ext, BlockType type) => (type, ext) switch
    {
        (BlockType.Empty, _) or (_, BlockTypeExt.None or BlockTypeExt.MaxCount) => ' ',
        (_, BlockTypeExt.Normal) => 'N',
        (_, BlockTypeExt.Horizontal or BlockTypeExt.VenakaHorizontal) => '\u2194',
        (_, BlockTypeExt.Vertical or BlockTypeExt.VenakaVertical) => '\u2195',
        (_, BlockTypeExt.ColorGem) => '\u25C8',
        (_, BlockTypeExt.Missile) => '\u2126',
        _ => '?',
    };

    private static ConsoleColor BlockTypeToColor(BlockType type) => type switch
    {
        BlockType.Red => ConsoleColor.Red,
        BlockType.Green => ConsoleColor.Green,
        BlockType.Purple => ConsoleColor.DarkMagenta,
        BlockType.Yellow => ConsoleColor.Yellow,
        BlockType.Blue => ConsoleColor.Blue,
        BlockType.Gimmick => ConsoleColor.Gray,
        _ => ConsoleColor.Black,
    };
}
