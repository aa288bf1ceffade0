using Game.Features.Heroes;
using Game.Settings;
using Game.Shell;
using Game.Stories.Lessons;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>The first hour on the road, by touching what the screen shows: from the town's gate to the first boss, with what the game gives.</summary>
public sealed class FirstHourTest
{
    private const int StageOfTavern = 5, StageOfRestart = 7, LastStage = 9;

    [Fact]
    public void A_newcomer_calls_ten_heroes_wins_with_them_and_comes_to_the_first_boss_over_a_restart()
    {
        using var game = new PlayedGame();
        game.Open();
        var player = game.Player;
        player.BecomePlayer("Juno");
        for (int stage = 2; stage <= LastStage; stage++)
        {
            if (stage == StageOfRestart)
            {
                GameService.Instance.Restart();
                player.Tap("Tap to begin");
            }

            GoToRoad(player);
            if (stage == StageOfTavern) CallTen(player);
            if (stage > StageOfTavern) TrainHeroes(player);
            GoToRoad(player);
            Win(player, stage);
        }

        Assert.Empty(game.Errors);
    }

    private static void GoToRoad(Player player)
    {
        WaitUntil(player, static () => Fighter.Leave() && Player.IsInTown);
        player.ClearScreen();
    }

    private static void CallTen(Player player)
    {
        var heroes = GameService.Instance.DataManager.Hero;
        int before = heroes.GetHeroInventoryUnits().Count;
        player.Tap("Mail");
        player.Tap("_btnReceiveAll");
        Close(player);
        player.Tap("_btnBack");
        player.Tap("Town");
        player.Tap("Tavern");
        player.Tap("Call Heroes");
        player.Tap("_ten");
        Close(player);
        player.Until(static () => GameService.Instance.PageManager.CurrentPage is { } page && page.GetId() == PageId.TavernSwipe);
        Assert.True(heroes.GetHeroInventoryUnits().Count > before);
        player.Tap("back");
        player.Tap("back");
        player.Tap("Campaign");
    }

    /// <summary>Raises each of the strongest a little, as far as dust and gold last.</summary>
    private static void TrainHeroes(Player player)
    {
        player.Tap("Heroes");
        for (int hero = 1; hero <= 5; hero++)
        {
            player.Tap($"HeroListItemLarge#{hero}");
            player.Tap("ChooseLevel");
            player.Pass(30);
            if (ScreenSearch.Find("MaxLevel", out _) != null)
            {
                for (int more = 0; more < 2; more++) player.Tap("_btnPlus");
                player.Tap("LevelUp");
                player.Pass(120);
            }

            while (ScreenSearch.Find("HeroListItemLarge", out _) == null)
            {
                player.Tap("_btnBack");
                player.Pass(60);
            }
        }

        player.Tap("Campaign");
    }

    /// <summary>Waits for a popup and closes whatever follows it.</summary>
    private static void Close(Player player)
    {
        var popups = GameService.Instance.PopupManager;
        player.Until(() => popups.GetTopPopup() is { IsOpened: true });
        player.Until(() =>
        {
            var popup = popups.GetTopPopup();
            if (popup is CommonUnitAppearSpeech) player.Tap("FirstWordsOk");
            else if (popup != null) popup.OnClick_Escape();
            player.Pass(30);
            return popups.GetTopPopup() == null;
        });
    }

    /// <summary>Stories on the way are passed over.</summary>
    private static void WaitUntil(Player player, Func<bool> condition) => player.Until(() =>
    {
        player.TapIfThere("_btnSkip");
        return condition();
    });

    /// <summary>Plays as the game itself does when it is asked to. Even that loses now and then, and then one tries again.</summary>
    private static void Win(Player player, int stage)
    {
        const int MostTries = 4;
        for (int tries = 1; !Fight(player); tries++)
        {
            Assert.True(tries < MostTries, $"1-{stage} was lost {tries} times");
            GoToRoad(player);
        }

        Assert.Equal($"1-{stage}", GameService.Instance.DataManager.Campaign.ClearedStage!.StageNum);
    }

    private static bool Fight(Player player)
    {
        player.Tap("Set Off!");
        player.Tap("Choose Your Troop");
        player.Until(static () => GameService.Instance.PageManager.CurrentPage is { } page && page.GetId() == PageId.DeckSetup);
        player.Tap("Battle!");
        WaitUntil(player, () =>
        {
            // Nobody helps a newcomer yet.
            if (ScreenSearch.Find("Start anyway?", out _) != null) player.Tap("Start");
            return Fighter.Battle != null;
        });
        var battle = Fighter.Battle!;
        battle.AutoPlay = AutoPlayMode.Full;
        player.Until(() =>
        {
            var lesson = Scenes.Find<InGameTutorialPlayer>();
            if (lesson != null) lesson.OnClickSkip();
            return battle.Ended;
        });
        WaitUntil(player, Fighter.Leave);
        return !battle.Failed;
    }
}
