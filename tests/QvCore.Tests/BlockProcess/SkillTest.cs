using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.BlockProcess;

public sealed class SkillTest
{
    private static readonly SkillSource Source = new() { CreatedEntityId = 9 };
    private static readonly SkillBlock Missile = new(BlockType.Red, BlockTypeExt.Missile);

    [Fact]
    public void A_gun_that_a_skill_sets_up_fires_at_once_and_counts_turns()
    {
        var game = new RulesOnBoard("wR M / R- B");
        QV3MBlock? gun = game.Rules.ChangeBlock(0, new SkillBlock(BlockType.Gimmick, BlockTypeExt.Special_Gatling) { Value01 = 4, Value02 = 5, Value03 = 6 }, Source);

        // The only plain block was the blue one.
        Assert.Equal(game[1, 1], gun);
        Assert.Equal((4, 5, 6), (gun!.CurrRemainTurn, gun.GimmickCurrValue02, gun.GimmickCurrValue03));
        Assert.Equal([gun], game.Info.useTurnBlockList);
        Assert.Equal([(gun.GetID(), 0.4f)], game.Shown.Animations);
        Assert.True(Assert.Single(game.Messages<QVMsgBlockExecute>()).IsInstallTurn);
        Assert.Null(game.Rules.ChangeBlock(0, Missile, Source));
        Assert.True(game.Rules.ForceTurnExecuteBlockByID(gun.GetID(), 0));
        Assert.False(game.Rules.ForceTurnExecuteBlockByID(1, 0));
    }

    [Fact]
    public void A_skill_can_choose_among_the_plain_blocks_of_the_bottom_row()
    {
        var game = new RulesOnBoard("R G B / G wB Y- / R- R M");
        Assert.Equal(game[1, 2], game.Rules.ChangeBlockAtBottom(Missile, Source));
        game.AssertBoard("R G B / G wB Y- / R- Ro M");
        Assert.Equal(game[1, 2].GetID(), Assert.Single(game.Messages<QVMsgBlockCreate>()).BlockId);
        Assert.Null(game.Rules.ChangeBlockAtBottom(Missile, Source));
    }

    [Fact]
    public void Recolouring_keeps_specials_and_covers_and_draws_nothing()
    {
        var game = new RulesOnBoard("R R- wR / G B R");
        Assert.Equal(4, game.Rules.ChangeBlockSameColor(BlockType.Red, BlockType.Blue, Source).Count);
        game.AssertBoard("B B- wB / G B B");
        Assert.Equal(RulesOnBoard.NewRandom().GetRandomValue(), game.Random.GetRandomValue());
    }

    [Fact]
    public void Recoloured_singers_strike_for_the_same_hero()
    {
        var game = new RulesOnBoard("P G");
        QV3MBlock singer = game.Rules.ChangeBlockAt(new(0, 0), new SkillBlock(BlockType.Purple, BlockTypeExt.Witch), Source)!;
        game.Rules.ChangeBlockSameColor(BlockType.Purple, BlockType.Yellow, Source with { CreatedEntityId = 10 });
        Assert.Equal((BlockType.Yellow, Source.CreatedEntityId), (singer.GetBlockType(), singer.created_entityID));
    }

    [Theory]
    [InlineData(BlockType.None, 9, 4, "Ro Ro R- Ro / D wR M Ro")]
    [InlineData(BlockType.Green, 9, 2, "R Ro R- Ro / D wR M R")]
    public void Random_plain_blocks_change(BlockType searchColor, int wanted, int changed, string expected)
    {
        var game = new RulesOnBoard("R G R- G / D wR M R");
        List<QV3MBlock> blocks = game.Rules.ChangeBlocksInNormalBlock(searchColor, wanted, Missile, Source with { StartDelayTime = 1 });
        Assert.Equal(changed, blocks.Distinct().Count());
        Assert.Equal(Enumerable.Range(0, changed).Select(i => i * 0.1f + 1), game.Shown.ChangeDelays);
        game.AssertBoard(expected);
    }

    [Fact]
    public void A_cross_change_leaves_everything_but_plain_blocks()
    {
        var game = new RulesOnBoard("G R P / R- R wB / G M P");
        List<QV3MBlock> changed = game.Rules.ChangeBlocksInNormalBlockStripeStripe(
            new(1, 1), 0.1f, new SkillBlock(BlockType.Yellow, BlockTypeExt.Normal), Source);
        game.AssertBoard("G Y P / R- Y wB / G M P");

        // A plain block in the centre stays plain, so the second line changes it again.
        Assert.Equal([game[1, 1], game[1, 1], game[1, 0]], changed);
    }

    [Fact]
    public void Destroying_a_colour_spares_its_gems_and_fires_its_other_specials()
    {
        var game = new RulesOnBoard("R| G B / G R* B / R G B");
        game.Rules.Process_DestroySameColorBlock(BlockType.Red);
        game.AssertBoard(". G B / . R* B / . G B");

        // The gem's turn passes without a hit.
        Assert.Equal([0.312f, 0.456f], game.Destroyed.Where(info => info.DestroyReason == EBlockDestroyReason.ThroughSkill)
            .Select(info => MathF.Round(info.DelayTime, 3)));
    }

    [Fact]
    public void Destroying_extensions_starts_at_a_cell()
    {
        var game = new RulesOnBoard("S R S S O G*");
        game.Rules.Process_DestroySameExtBlock([BlockTypeExt.Stone, BlockTypeExt.ColorGem], new(3, 0), 0.5f, 0.3f);
        Assert.Equal([(3, 0.5f), (2, 0.7f), (5, 0.7f), (0, 0.7f)], game.Destroyed.Select(info => (info.CoordX, MathF.Round(info.DelayTime, 3))));
        game.AssertBoard(". R . . O .");
    }
}
