using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace QvCore.Tests.Board;

public sealed class FillTest
{
    private const string Empty = ". . . . . . . / . . . . . . . / . . . . . . . / . . . . . . . / . . . . . . .";

    // Reference boards, with the next draw. They were computed by an independent model: a change here breaks every recorded game.
    [Theory]
    [InlineData(1, false, "BBPBRGYBPPRYGYYGYBRYBYGRPBYPRRGPBBR", 284905937)]
    [InlineData(1, true, "RPYPGRPRPPRYPRYGGBGRRYBGPYRPPRPPBGB", 1847897983)]     // the second try
    [InlineData(3, true, "RRPYPRPRYBYRGRPPRRBGRGBBGPPYGBRBRPR", 927495906)]
    public void A_seed_gives_its_board(uint seed, bool withSpecialMove, string expected, int nextDraw)
    {
        var game = new BoardWithGenerator(Empty, seed);
        if (withSpecialMove) game.Generator.FillBlocksUntilSpecialMatchPossile(game.Finder, false);
        else game.Generator.FillBlocks(game.Finder, false);

        Assert.Equal(expected, BoardText.Write(game.Board).Replace(" ", "").Replace("\n", ""));
        Assert.Equal(nextDraw, game.Random.GetRandomValue());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_blocks_of_the_stage_survive_every_try(bool startsWithFall)
    {
        for (uint seed = 1; seed <= 200; seed++)
        {
            var game = new BoardWithGenerator("O O . . . O O / O . . . . . O / . . x . x . . / O . . . . . O / . . . Ro . . .", seed);
            QV3MBlock butterfly = game.Board.GetBlock(3, 1)!;
            butterfly.SetBlockInfo(BlockType.Red, BlockTypeExt.ButterFly, BlockCoveredType.Chain, 1, 0);
            game.Generator.AddSupplyGenQueue(BlockType.Green, BlockTypeExt.ColorBomb, 3, 1, 0);
            game.Generator.FillBlocks(game.Finder, startsWithFall);

            Assert.Equal(8, game.Board.GetBlockTypeExtCount(BlockTypeExt.Box));
            Assert.Equal(2, game.Board.GetBlockCountByBlockType(BlockType.Unusable));
            Assert.Equal(1, game.Board.GetBlockTypeExtCount(BlockTypeExt.Missile));
            Assert.Equal((BlockTypeExt.ButterFly, BlockCoveredType.Chain), (butterfly.GetBlockTypeExt(), butterfly.GetBlockCoveredType()));
            Assert.Equal(startsWithFall ? 1 : 0, game.Board.GetBlockTypeExtCount(BlockTypeExt.ColorBomb));
            Assert.Equal(0, game.Board.GetBlockCountByBlockType(BlockType.Empty));
        }
    }

    [Fact]
    public void A_limited_colour_stays_below_its_limit()
    {
        var game = new BoardWithGenerator(Empty);
        var limits = new Dictionary<BlockType, int> { [BlockType.Red] = 3, [BlockType.Blue] = 0 };
        game.Generator.FillBlocksWithLimitCount(game.Finder, limits, false);

        Assert.True(game.Board.GetBlockCountByBlockType(BlockType.Red) <= 3);
        Assert.Equal(0, game.Board.GetBlockCountByBlockType(BlockType.Blue));
        Assert.Equal(35, game.Board.GetColoredBlockCount());
        Assert.False(game.Finder.IsExistMatch(0, 7, 0, 5));
        Assert.True(game.Finder.IsExistMatchDepthFindAll(0, 7, 0, 5));
    }

    [Fact]
    public void New_blocks_come_from_the_queue_then_from_requests_then_from_the_stage()
    {
        var game = new BoardWithGenerator(". . .", colors: 1);
        game.Generator.AddSupplyGenQueue(BlockType.Gold, BlockTypeExt.Normal, 0, 1, 0);
        game.Generator.AddRequestedGenTypeInfoList(new QVBlockGenTypeInfo(BlockType.ItemBox, BlockTypeExt.Normal, 1, 0, 1, 0));
        game.Generator.AddBlock(0, 0);
        game.Generator.AddBlock(1, 0);
        game.Generator.ClearRequestedGenTypeInfoList();
        game.Generator.AddBlock(2, 0);

        Assert.Equal([BlockType.Gold, BlockType.ItemBox, BlockType.Red], game.Board.BlockList.ToArray().Select(block => block.GetBlockType()));
    }

    [Theory]
    [InlineData(3, 0, 2)]
    [InlineData(6, 0, 2)]
    [InlineData(4, 0, 0)]
    [InlineData(3, 1, 0)]                       // only the first fall of a turn
    public void The_repeat_supply_comes_every_so_many_turns(int turn, int falls, int bombs)
    {
        var game = new BoardWithGenerator(". . . .");
        game.Generator.RepeatSupplyTurn = 3;
        game.Generator.RepeatBlockCreateAmount = 2;
        game.Generator.RepeatSupplyBlockList.Add(new QVBlockGenTypeInfo(BlockType.Green, BlockTypeExt.ColorBomb, 0, 3, 1, 0));
        game.Info.CurrTurn = turn;
        game.Info.FullstepDownCount = falls;
        game.Generator.FullStepDown();

        Assert.Equal(bombs, game.Info.useTurnBlockList.Count);
        Assert.All(game.Info.useTurnBlockList, bomb => Assert.Equal(3, bomb.CurrRemainTurn));
    }
}
