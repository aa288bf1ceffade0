using Game.Shell;

namespace Journey.Tests.Afternoon;

/// <summary>The first hour as somebody plays it who does what the lessons say: no stage up to the first boss may be a wall for them.</summary>
public sealed class NewcomerTest
{
    private const int FirstBoss = 2000010, MostDefeats = 2;

    [Fact]
    public void Whoever_does_what_the_lessons_say_beats_the_first_boss()
    {
        using var game = new PlayedGame(usesLine: false);
        game.Open(knowsTheGame: false);
        var newcomer = new Newcomer(game.Player, seed: 1);
        newcomer.PlayPrologue();
        List<string> defeats = [];
        while (Newcomer.Cleared < FirstBoss)
        {
            if (newcomer.PlayStage() is { } lost) defeats.Add(lost);
            Assert.True(defeats.Count <= MostDefeats, string.Join(", ", defeats));
        }

        Assert.True(GameService.Instance.DataManager.Hero.GetHeroInventoryUnits().Count > Newcomer.TroopSize);
        Assert.Empty(game.Errors);
    }
}
