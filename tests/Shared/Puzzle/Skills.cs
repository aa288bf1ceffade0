/*
 * Applies one randomly chosen board effect to a puzzle, with random colours, block types and cell.
 * The common arguments are drawn before the choice, whether the chosen case needs them or not, and
 * some cases draw more of their own. PuzzlePlayer.UseSkill can take such a call as its action and
 * then updates the puzzle until it waits for input again.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;

namespace Tests.Shared;

/// <summary>Everything that a hero can do to the board.</summary>
internal static class Skills
{
    public static void Use(QVPuzzleSystem puzzle, System.Random random)
    {
        BlockType color = RandomStage.RandomColor(random);
        var ext = (BlockTypeExt)random.Next((int)BlockTypeExt.Horizontal, (int)BlockTypeExt.Random01);
        // Narrower than ext: it ends with Missile, which the + 1 includes. Both can come out the
        // same.
        var special = (BlockTypeExt)random.Next((int)BlockTypeExt.Horizontal, (int)BlockTypeExt.Missile + 1);
        // Reaches one cell beyond each edge: on a board 8 wide, x runs from -1 to 8 while the
        // columns are 0 to 7.
        int x = random.Next(-1, puzzle.BoardSizeX + 1);
        int y = random.Next(-1, puzzle.BoardSizeY + 1);
        var block = new SkillBlock(color, ext) { Value01 = 2 };
        var source = new SkillSource();
        switch (random.Next(12))
        {
            case 0:
                puzzle.ExecuteAutoMatching(random.Next(4), 1);
                break;
            case 1:
                puzzle.ChangeBlockSameColor(color, RandomStage.RandomColor(random), source);
                break;
            case 2:
                puzzle.ChangeBlockRandom(block, source);
                break;
            // When the cell cannot be changed, this case does not apply and the default shuffles
            // the board, as it does for 11.
            case 3 when puzzle.Can_ChangeBlockAt(x, y):
                puzzle.ChangeBlockAt(new QVCoordinate(x, y), block, source);
                break;
            case 4:
                puzzle.ChangeBlocksInNormalBlockType(BlockType.None, random.Next(6), block, source);
                break;
            case 5:
                puzzle.ChangeBlocksStripeStripe(new QVCoordinate(x, y), 0.1f, block, source);
                break;
            case 6:
                puzzle.MakeSpecialBlocks(random.Next(4), 0.2f, new SkillBlock(BlockType.Random, BlockTypeExt.Random01), source);
                break;
            case 7:
                puzzle.DestroyAllSpecialBlocks();
                break;
            case 8:
                puzzle.Process_DestroySameColorBlock(color);
                break;
            case 9:
                puzzle.Process_DestroySameExtBlocksAll([ext, special], new QVCoordinate(x, y), 0.1f, 0.01f);
                break;
            case 10:
                puzzle.ChangeBlockAtBottom(block, source);
                break;
            default:
                puzzle.ProcessForceShuffle();
                break;
        }
    }
}
