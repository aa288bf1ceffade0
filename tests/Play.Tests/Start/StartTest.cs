using Game.Shell;

namespace Play.Tests.Start;

/// <summary>From the title into the town.</summary>
public sealed class StartTest
{
    [Fact]
    public void A_new_player_takes_a_name_and_comes_back_with_one_touch()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        Assert.True(PlayedGame.Sees("Juno"));
        Assert.Equal(5, GameService.Instance.DataManager.Hero.GetHeroInventoryUnits().Count);

        GameService.Instance.Restart();
        game.Player.Tap("Tap to begin");
        game.Player.Until(static () => Player.IsInTown);
        Assert.True(PlayedGame.Sees("Juno"));
        Assert.Empty(game.Errors);
    }
}
