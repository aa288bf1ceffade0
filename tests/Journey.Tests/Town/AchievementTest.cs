using Game.Features.Options;
using Game.Shell;
using Game.Ui;
using QvEngine.Storage;
using QvMetaTable.Defines;
using Showings;

namespace Journey.Tests.Town;

/// <summary>The platform hears of what a player has achieved when they look at their achievements.</summary>
public sealed class AchievementTest
{
    [Fact]
    public void Deeds_of_the_tour_through_the_town_are_achievements()
    {
        using var game = new PlayedGame();

        // One from when all players of a computer had one list, and one of somebody else.
        File.WriteAllText(PlayerFiles.PathOf("achievements.json"), """{"early": 100, "1/other": 100}""");
        game.Open();
        game.Player.BecomePlayer("Juno");
        var winning = TownStage.WinStages(10);
        game.Player.Until(() => winning.IsCompletedSuccessfully);

        // The tour leaves the list of events when all its presents are taken.
        GameService.Instance.DataManager.Event.GetEventInfos(EventPopupType.List)!.Clear();
        ContentBase.OfScene<SettingContent>().ShowAchievement();
        game.Player.Until(static () => PlayedGame.Sees("Achievements so far: 3"));
        Assert.Empty(game.Errors);
    }
}
