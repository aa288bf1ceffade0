/*
 * Hits single blocks on tiny boards through RulesOnBoard and checks how long they last, what they
 * sound like and what they leave behind. Each test turns a cell into the block it needs, sends the
 * damage through the rules, and reads the outcome from the board, the info flags, the recorded
 * sounds and the messages. Reading Destroyed also empties it, so a second read shows new reports
 * alone.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.QVMessagePack;
using QvCore.Random;

namespace QvCore.Tests.BlockProcess;

public sealed class DamageTest
{
    [Theory]
    [InlineData(BlockTypeExt.Normal, BlockCoveredType.None, 1, 0, 1)]
    [InlineData(BlockTypeExt.Stone, BlockCoveredType.None, 3, 0, 3)]
    [InlineData(BlockTypeExt.Swamp, BlockCoveredType.None, 2, 0, 2)]
    [InlineData(BlockTypeExt.Special_Gatling, BlockCoveredType.None, 5, 0, 1)]      // guns have no hit points
    [InlineData(BlockTypeExt.Normal, BlockCoveredType.SpiderWeb, 1, 2, 3)]          // the hit that breaks the web spares the block
    [InlineData(BlockTypeExt.Normal, BlockCoveredType.Chain, 1, 1, 2)]
    [InlineData(BlockTypeExt.Normal, BlockCoveredType.SpiderWeb, 1, 0, 1)]
    [InlineData(BlockTypeExt.Normal, BlockCoveredType.ChainUnbroken, 1, 1, 0)]      // never
    public void A_block_goes_after_so_many_hits(BlockTypeExt ext, BlockCoveredType cover, int hp, int coverHp, int expectedHits)
    {
        var game = new RulesOnBoard("R");
        QV3MBlock block = game[0, 0];
        block.SetBlockInfo(BlockType.Gimmick, ext, cover, hp, 0);
        block.InitPropHPInfo(coverHp);

        // Stays 0 if nothing is destroyed within nine hits. The loop goes on after the
        // destruction, so a second report for the same cell would raise the number and fail the
        // test.
        int hits = 0;
        for (int i = 1; i < 10; i++)
        {
            game.Hit(block);
            if (game.Destroyed.Count > 0) hits = i;
        }
        Assert.Equal(expectedHits, hits);
        Assert.Equal(expectedHits > 0 ? BlockType.Empty : BlockType.Gimmick, block.GetBlockType());
        Assert.Equal(ext == BlockTypeExt.Swamp, game.Info.SwampBlockDamaged);
        // The flag is expected even for the web that has no hit points and does not absorb the
        // hit.
        Assert.Equal(cover == BlockCoveredType.SpiderWeb, game.Info.SpiderPropDamaged);
    }

    /// <summary>
    /// A box with 4 hit points sounds of iron and one with 3 of wood; a clown changes its sound
    /// when it has one turn left. The null case stands for no sound at all.
    /// </summary>
    [Theory]
    [InlineData(BlockTypeExt.Box, 4, 0, "SFX_Ingame_Block_Broken_Iron_1")]
    [InlineData(BlockTypeExt.Box, 3, 0, "SFX_Ingame_Block_Broken_Wood_1")]
    [InlineData(BlockTypeExt.ColorClown, 1, 2, "SFX_Ingame_Block_Broken_Clown_1")]
    [InlineData(BlockTypeExt.ColorClown, 1, 1, "sfx_cast_1564_2")]
    [InlineData(BlockTypeExt.Normal, 1, 0, null)]
    public void A_hit_has_its_sound(BlockTypeExt ext, int hp, int turns, string? clip)
    {
        var game = new RulesOnBoard("R");
        game[0, 0].SetBlockInfo(BlockType.Gimmick, ext, BlockCoveredType.None, hp, 0);
        game[0, 0].InitGimmickValue(turns, 0, 0);
        game.Hit(game[0, 0]);
        Assert.Equal(clip == null ? [] : [clip], game.Shown.Sounds);
    }

    [Theory]
    [InlineData(BlockTypeExt.Bag)]
    [InlineData(BlockTypeExt.Oak)]
    public void A_broken_bag_or_oak_leaves_a_random_special_block(BlockTypeExt ext)
    {
        var game = new RulesOnBoard("R");
        game[0, 0].SetBlockInfo(BlockType.Gimmick, ext, BlockCoveredType.None, 1, 0);
        game.Hit(game[0, 0]);

        // The colour is drawn first.
        QVPuzzleRandom random = RulesOnBoard.NewRandom();
        // A second generator with the same seed gives the same numbers. An extra draw before these
        // two, or the two in reverse, would shift the expected values.
        Assert.Equal((BlockType)random.GetRandomRangeInt(4, 8), game[0, 0].GetBlockType());
        Assert.Equal((BlockTypeExt)random.GetRandomRangeInt(2, 5), game[0, 0].GetBlockTypeExt());
        // The report names the kind that was broken, although the cell already holds the new
        // block.
        Assert.Equal(ext, Assert.Single(game.Destroyed).BlockExtType);
        Assert.Equal(game[0, 0].GetBlockTypeExt(), Assert.Single(game.Messages<QVMsgOnMakeSpecialBlock>()).BlockTypeExt);
    }

    [Fact]
    public void Only_blocks_that_end_by_their_turns_stay_in_the_turn_list_when_they_are_hit()
    {
        var game = new RulesOnBoard("R R");
        QV3MBlock book = game.Place(0, 0, BlockTypeExt.Magicbook, 1);
        QV3MBlock bomb = game.Place(1, 0, BlockTypeExt.ColorBomb, 3);
        game.Rules.DestroyBlockList([book, bomb], 0, EBlockDestroyReason.Missile, true);
        // The bomb stays registered although its cell is empty by now, so code that walks this
        // list can meet blocks that are already gone. The book has left it.
        Assert.Equal([bomb], game.Info.useTurnBlockList);
        game.AssertBoard(". .");
    }
}
