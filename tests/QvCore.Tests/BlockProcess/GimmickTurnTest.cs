/*
 * Runs the turn step of the rules on gimmicks and checks the countdown, the action, the animation
 * and the list of turn-counting blocks. Place registers a block as one from an earlier turn, so it
 * counts down at once; a block made through ChangeBlockAt is new and skips its first turn. The
 * order of registration, not the position, decides who acts first.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.BlockProcess;

public sealed class GimmickTurnTest
{
    /// <summary>
    /// The bomb goes from 2 to 1 and acts. The cannon, the witch and the bible stay at 5, and the
    /// cannon is animated with a second value of 2 but not of 1.
    /// </summary>
    [Theory]
    [InlineData(BlockTypeExt.ColorBomb, 2, 0, 1, true, false)]
    [InlineData(BlockTypeExt.ColorBerry, 1, 0, 0, false, false)]            // its last turn is no action
    [InlineData(BlockTypeExt.Special_Gatling, 1, 0, 0, true, true)]         // a gun fires in its last turn
    [InlineData(BlockTypeExt.RotatingCanon, 5, 1, 5, true, false)]
    [InlineData(BlockTypeExt.RotatingCanon, 5, 2, 5, true, true)]
    [InlineData(BlockTypeExt.Witch, 5, 0, 5, true, true)]
    [InlineData(BlockTypeExt.Bible, 5, 0, 5, true, false)]
    public void A_gimmick_takes_its_turn(BlockTypeExt ext, int turns, int value02, int turnsLeft, bool acts, bool isAnimated)
    {
        var game = new RulesOnBoard("R");
        QV3MBlock block = game.Place(0, 0, ext, turns, value02);
        // The step returns how many blocks ran out of turns.
        Assert.Equal(turnsLeft == 0 ? 1 : 0, game.Rules.Process_GimmickTurnDecrease());
        Assert.Equal(turnsLeft, block.CurrRemainTurn);
        Assert.Equal(acts, game.Messages<QVMsgBlockExecute>().Count == 1);
        Assert.Equal(isAnimated, game.Shown.Animations.Count == 1);
        Assert.Equal(turnsLeft == 0, game.Destroyed.Count == 1);
        Assert.Equal(turnsLeft == 0, game.Info.useTurnBlockList.Count == 0);
    }

    [Fact]
    public void A_new_bomb_does_not_count_its_first_turn()
    {
        var game = new RulesOnBoard("R");
        game.Rules.ChangeBlockAt(
            new(0, 0), new SkillBlock(BlockType.Red, BlockTypeExt.ColorBomb) { Value01 = 3 }, new SkillSource { CreatedEntityId = 9 });
        game.Rules.Process_GimmickTurnDecrease();
        Assert.Equal(3, game[0, 0].CurrRemainTurn);
        game.Rules.Process_GimmickTurnDecrease();
        Assert.Equal(2, game[0, 0].CurrRemainTurn);
        // The messages of both turns are still unread here, so a single one means that the bomb
        // did not act in its first turn. Its id comes from the skill source.
        Assert.Equal(9, Assert.Single(game.Messages<QVMsgBlockExecute>()).createEntityID);
    }

    [Fact]
    public void Guns_fire_in_the_order_in_which_they_came_and_a_web_saves_a_clown()
    {
        var game = new RulesOnBoard("R R R");
        // The names tell the place on the board; this one is registered first and so fires first,
        // with the other half a second later.
        QV3MBlock last = game.Place(2, 0, BlockTypeExt.EnemyCanon, 4);
        QV3MBlock first = game.Place(0, 0, BlockTypeExt.EnemyCanon, 4);
        QV3MBlock clown = game.Place(1, 0, BlockTypeExt.ColorClown, 1);
        clown.SetBlockTypeProp(BlockCoveredType.SpiderWeb);
        clown.InitPropHPInfo(2);

        // The clown's turn ran out and is counted, yet the web takes the damage, going from 2 to
        // 1, and the clown leaves the turn list.
        Assert.Equal(1, game.Rules.Process_GimmickTurnDecrease());
        Assert.Equal([(last.GetID(), 0f), (first.GetID(), 0.5f)], game.Shown.Animations);
        Assert.Equal(BlockTypeExt.ColorClown, clown.GetBlockTypeExt());
        Assert.Equal(1, clown.PropCurrHP);
        Assert.Equal([last, first], game.Info.useTurnBlockList);
    }
}
