/*
 * Merges two special blocks and compares the area they clear, the reasons reported and the closing
 * message. The board text names the pair, ProcessMergeSwapBlock gets the source and then the
 * destination, and the remaining letters show the shape of the effect. The order of the
 * coordinates matters, since the effect is centred on the destination.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.BlockProcess;

public sealed class MergeTest
{
    // The middle cell is moved onto the one to its right; a third special in the corner shows what the effect reaches.
    [Theory]
    [InlineData("R-", "G-", "Y B P . B / P Y B . Y / . . . . . / Y B P . B / P Y B . Y", EBlockDestroyReason.Stripe_Horizontal_Vertical)]
    [InlineData("R-", "G|", "Y B P . B / P Y B . Y / . . . . . / Y B P . B / P Y B . Y", EBlockDestroyReason.Stripe_Horizontal_Vertical)]
    [InlineData("R*", "G*", ". . . . . / . . . . . / . . . . . / . . . . . / . . . . .", EBlockDestroyReason.Bomb_ColorGem_ColorGem)]
    [InlineData("R-", "G*", "Y B P Y B / . . . . . / . . . . . / . . . . . / P Y B P Y", EBlockDestroyReason.BigStripe_ColorGem)]
    [InlineData("R*", "G|", "Y B . . . / P Y . . . / B P . . . / Y B . . . / P Y . . .", EBlockDestroyReason.BigStripe_ColorGem)]
    [InlineData("Ro", "Go", "Y B P Y B / P Y . . . / B P . . . / Y B . . . / P Y B P Y", EBlockDestroyReason.MissileMissleMergedBlock)]
    [InlineData("R-", "Go", "Y B P Y B / . . . . . / . . . . . / . . . . . / P Y B P Y", EBlockDestroyReason.MergedMissileBlock)]
    [InlineData("R*", "Go", "Y B P Y B / P Y B . Y / B P . . . / Y B P . B / P Y B P Y", EBlockDestroyReason.MergedMissileNotCreateAttack)]
    public void Two_specials_merge_around_the_destination(string src, string dest, string expected, EBlockDestroyReason reason)
    {
        var game = new RulesOnBoard($"Y B P Y B / P Y B P Y / B P {src} {dest} P / Y B P Y B / P Y B P Y");
        // The destination is column 3, row 2. Two stripes clear exactly that row and column, while
        // a stripe with a gem clears three rows or columns around it.
        Assert.True(game.Rules.ProcessMergeSwapBlock(new(2, 2), new(3, 2)));
        game.AssertBoard(expected);

        // Reading Destroyed removes the messages, so the list is kept for the two checks that
        // follow.
        List<QVMsgBlockDestroyInfoList.BlockDestroyInfo> destroyed = game.Destroyed;
        Assert.Equal(reason, destroyed.First(info => info.Coord == new QVCoordinate(2, 2)).DestroyReason);
        Assert.Equal(reason, destroyed.First(info => info.Coord == new QVCoordinate(3, 2)).DestroyReason);
        // Single also fails if the end of the merge is announced twice.
        Assert.Equal((3, 2), game.Messages<QVMsgEndMergeBlock>().Select(message => (message.CoordX, message.CoordY)).Single());
    }

    [Fact]
    public void A_stripe_that_stays_off_the_line_goes_without_a_shot()
    {
        var game = new RulesOnBoard("Y R- P Y / P Go Y P / Y B P Y / P Y B P");
        // The source lies above the missile, outside the row in which its stripe runs. Rows 0 to 2
        // are still cleared, and what differs is the reason of the first report.
        game.Rules.ProcessMergeSwapBlock(new(1, 0), new(1, 1));
        game.AssertBoard(". . . . / . . . . / . . . . / P Y B P");
        Assert.Equal(EBlockDestroyReason.MergedMissileNotCreateAttack, game.Destroyed[0].DestroyReason);
    }

    [Fact]
    public void A_gem_and_a_missile_turn_the_colour_of_the_source_into_missiles()
    {
        var game = new RulesOnBoard("R* Go Y Y Y / Y B Y P R / P Y P Y P / wR P Y P Y");
        // The merge clears the destination and its neighbours: (0,0), (1,0), (2,0) and (1,1). The
        // red block at (4,1) turns into a missile and fires, which takes (4,0), (3,1) and (4,2)
        // with it.
        game.Rules.ProcessMergeSwapBlock(new(0, 0), new(1, 0));

        // The red block under the web becomes a missile, loses the web and does not fire.
        game.AssertBoard(". . . Y . / Y . Y . . / P Y P Y . / Ro P Y P Y");
    }

    [Fact]
    public void Skill_stripes_do_not_merge()
    {
        var game = new RulesOnBoard("R- G-");
        // One skill stripe in the pair is enough to refuse the merge.
        game[0, 0].SetBlockTypeExt(BlockTypeExt.VenakaHorizontal);
        Assert.False(game.Rules.ProcessMergeSwapBlock(new(0, 0), new(1, 0)));
    }
}
