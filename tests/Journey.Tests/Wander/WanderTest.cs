using Game.Shell;
using Showings;
using Tests.Shared.Play;
using Xunit.Abstractions;

namespace Journey.Tests.Wander;

/// <summary>Nobody who taps around gets lost, stuck, or sees what is not meant for players, and all that they have been given is theirs, whenever a day ends.</summary>
public sealed class WanderTest(ITestOutputHelper output)
{
    [Theory]
    [InlineData(1, 3)]
    [InlineData(2, 25)]
    [InlineData(3, 45)]
    public void Whoever_touches_everything_finds_the_way_home(int seed, int stages)
    {
        using var game = new PlayedGame(usesLine: false);
        game.Open();
        game.Player.BecomePlayer("Juno");
        var winning = TownStage.WinStages(stages);
        game.Player.Until(() => winning.IsCompletedSuccessfully);
        GameService.Instance.Restart();
        game.Player.Tap("Tap to begin");
        game.Player.Until(static () => Player.IsInTown);

        var wanderer = new Wanderer(game, seed);
        // WANDER_STEPS=5000 looks further.
        wanderer.Walk(int.TryParse(Environment.GetEnvironmentVariable("WANDER_STEPS"), out int steps) ? steps : 1000);
        output.WriteLine(string.Join("\n", wanderer.Places));
        Assert.True(wanderer.Complaints.Length == 0, wanderer.Complaints);
    }
}
