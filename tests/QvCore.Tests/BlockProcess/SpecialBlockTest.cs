using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.BlockProcess;

public sealed class SpecialBlockTest
{
    [Theory]
    [InlineData("Y R- B / P Y P", ". . . / P Y P")]
    [InlineData("Y R| B / P Y P", "Y . B / P . P")]
    [InlineData("Y R* B / R Y wR", "Y . B / . Y R")]
    [InlineData("Ro Y B / P Y P", ". . B / . Y P")]                  // only cells on the board
    [InlineData("Y P B / P Ro P / B P Y", "Y . B / . . . / B . Y")]
    [InlineData("R- P G| / P Y P", ". . . / P Y .")]                 // a special that is hit fires
    [InlineData("R- P wG| / P Y P", ". . G| / P Y P")]               // but not under a web
    [InlineData("R- x B / P Y P", ". x . / P Y P")]                  // a hole of the board stays one
    [InlineData("wR- P B / P Y P", null)]
    [InlineData("Y P B / P Y P", null)]
    public void A_tap_fires_the_special_block(string board, string? expected)
    {
        var game = new RulesOnBoard(board);
        QVCoordinate cell = FindSpecial(game.Board);
        Assert.Equal(expected != null, game.Rules.ProcessSelectBlock(cell, out int matched));
        Assert.Equal(0, matched);
        game.AssertBoard(expected == null ? board : expected);
    }

    [Fact]
    public void A_stripe_runs_outwards_and_passes_over_cannons()
    {
        var game = new RulesOnBoard("Y P R- B Y P B Y Y");
        QV3MBlock cannon = game.Place(7, 0, BlockTypeExt.Special_Cannon, 3);
        QV3MBlock rotating = game.Place(8, 0, BlockTypeExt.RotatingCanon, 0);
        game.Rules.ProcessSelectBlock(new(2, 0), out _);

        List<QVMsgBlockDestroyInfoList.BlockDestroyInfo> destroyed = game.Destroyed;
        Assert.Equal([2, 3, 4, 5, 6, 1, 0], destroyed.Select(info => info.CoordX));
        Assert.Equal([0, 1, 2, 3, 4, 1, 2], destroyed.Select(info => (int)MathF.Round(info.DelayTime / 0.06f)));
        Assert.Equal(BlockTypeExt.Special_Cannon, cannon.GetBlockTypeExt());
        Assert.Equal(1, rotating.GimmickCurrValue02);
    }

    [Fact]
    public void A_colour_gem_hits_the_nearest_first_and_faster_and_faster()
    {
        var game = new RulesOnBoard("R* Y R P R B R");
        game.Rules.ProcessSelectBlock(new(0, 0), out _);
        List<QVMsgBlockDestroyInfoList.BlockDestroyInfo> destroyed = game.Destroyed;
        Assert.Equal([0, 2, 4, 6], destroyed.Select(info => info.CoordX));
        Assert.Equal([1.16f, 1.312f, 1.456f, 1.592f], destroyed.Select(info => MathF.Round(info.DelayTime, 3)));
    }

    [Fact]
    public void A_missile_sets_off_the_missile_beside_it_a_moment_later()
    {
        var game = new RulesOnBoard("Y Ro Go P");
        game.Rules.ProcessSelectBlock(new(1, 0), out _);
        Assert.Equal(
            [(0, EBlockDestroyReason.Missile, 0f), (1, EBlockDestroyReason.MissileBlockItSelf, 0.1f), (2, EBlockDestroyReason.MissileBlockItSelf, 0.1f),
                (3, EBlockDestroyReason.Missile, 0.1f)],
            game.Destroyed.Select(info => (info.CoordX, info.DestroyReason, info.DelayTime)));
    }

    [Fact]
    public void Firing_all_specials_skips_those_that_others_destroyed()
    {
        var game = new RulesOnBoard("R- Y G- / P B P / Y P wB- / P Ro P");
        Assert.True(game.Rules.DestroySpecialBlockAll());
        game.AssertBoard(". . . / P B P / Y . wB- / . . .");
        Assert.Equal([0, 0.25f], game.Destroyed.Where(info => info.DestroyReason == EBlockDestroyReason.Execute).Select(info => info.DelayTime));
        Assert.False(game.Rules.DestroySpecialBlockAll());
    }

    private static QVCoordinate FindSpecial(QV3MBoard board)
    {
        foreach (QV3MBlock block in board.BlockList)
        {
            if (block.IsDestroyPossibleSpecialBlock()) return block.GetCoord();
        }
        return new(0, 0);
    }
}
