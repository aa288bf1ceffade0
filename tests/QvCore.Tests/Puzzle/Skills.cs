/*
 * Applies one randomly chosen skill to the puzzle, with arguments that may lie just outside the
 * board or ask for zero blocks. It only starts the skill; the caller runs the updates that resolve
 * it. The choices come from the given generator, so the same seed and board lead to the same
 * skill.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;

namespace QvCore.Tests.Puzzle;

/// <summary>Everything that a hero can do to the board.</summary>
internal static class Skills
{
    public static void Use(QVPuzzleSystem puzzle, System.Random random)
    {
        BlockType color = RandomStage.RandomColor(random);
        // The upper bound of Next is exclusive: Random01 itself is never drawn here, and the + 1
        // below lets Missile in.
        var ext = (BlockTypeExt)random.Next((int)BlockTypeExt.Horizontal, (int)BlockTypeExt.Random01);
        var special = (BlockTypeExt)random.Next((int)BlockTypeExt.Horizontal, (int)BlockTypeExt.Missile + 1);
        // Reaches one cell past either edge: -1 to 7 on a width of 7.
        int x = random.Next(-1, puzzle.BoardSizeX + 1);
        int y = random.Next(-1, puzzle.BoardSizeY + 1);
        switch (random.Next(11))
        {
            case 0:
                puzzle.ExecuteAutoMatching(random.Next(4), 1);
                break;
            case 1:
                puzzle.ChangeBlockSameColor(QvPuzzleChunkType.Normal, 0, color, RandomStage.RandomColor(random), 0, 0);
                break;
            case 2:
                puzzle.ChangeBlockRandom(QvPuzzleChunkType.Normal, 0, color, ext, 1, 2, 0, 0, 0, 0);
                break;
            // When the cell cannot be changed, for instance outside the board, the guard fails and
            // the default case shuffles instead.
            case 3 when puzzle.Can_ChangeBlockAt(x, y):
                puzzle.ChangeBlockAt(QvPuzzleChunkType.Normal, x, y, 0, color, ext, 1, 2, 0, 0, 0, 0);
                break;
            case 4:
                puzzle.ChangeBlocksInNormalBlockType(QvPuzzleChunkType.Normal, 0, BlockType.None, random.Next(6), color, ext, 1, 2, 0, 0);
                break;
            case 5:
                puzzle.ChangeBlocksStripeStripe(QvPuzzleChunkType.Normal, new QVCoordinate(x, y), color, ext, 1, 2, 0, 0, 0, 0.1f);
                break;
            case 6:
                puzzle.MakeSpecialBlocks(QvPuzzleChunkType.Normal, random.Next(4), BlockType.Random, BlockTypeExt.Random01, 0.2f, QVVector3.zero, 0, 0, 0);
                break;
            case 7:
                puzzle.DestroyAllSpecialBlocks();
                break;
            case 8:
                puzzle.Process_DestroySameColorBlock(color, 1);
                break;
            case 9:
                // Both kinds can come out the same, so the list may hold a duplicate.
                puzzle.Process_DestroySameExtBlocksAll([ext, special], new QVCoordinate(x, y), 0.1f, 0.01f, 1);
                break;
            default:
                puzzle.ProcessForceShuffle();
                break;
        }
    }
}
