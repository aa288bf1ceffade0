using System.Numerics;
using Game.Features.Decks;
using Game.Features.Tavern;
using Game.Lobby.Menus;
using Game.Shell;
using Game.Stories;
using Game.Stories.Lessons;
using Game.Ui;
using QvEngine.Input;
using QvEngine.Widgets;
using Showings;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>Every lesson of the town, followed with a finger: whatever a script points at is there.</summary>
public sealed class TownLessonTest
{
    [Fact]
    public void Lessons_lead_to_their_end()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        foreach (int stage in (int[])[2, 3, 4, 7, 8, 10, 11, 13, 14, 16, 17, 20, 21, 23, 24, 26, 27, 29, 30, 33, 43])
        {
            var winning = TownStage.WinStages(stage);
            game.Player.Until(() => winning.IsCompletedSuccessfully);
            GameService.Instance.Restart();
            game.Player.Tap("Tap to begin");
            game.Player.FollowLesson(hand => Fumble(game.Player, hand));

            // A lesson about the troop has an order of its own, and leaves the one that the page names.
            if (GameService.Instance.PageManager.CurrentPage is DeckSetupPage)
            {
                var powers = ContentBase.OfScene<DeckSetupContent>().HeroListItemDatas.ConvertAll(static hero => hero.HeroListItemData.Power);
                Assert.Equal(powers.OrderDescending(), powers);
            }

            // During the lesson there was no guest.
            if (GameService.Instance.PageManager.CurrentPage is TavernSwipePage calls)
            {
                calls.Close();
                Assert.True(PlayedGame.Sees("Guest of the Week"));
            }

            // The player is free again, wherever the lesson has led.
            if (GameService.Instance.PageManager.CurrentPage!.GameObject.GetInChildren<LobbyRightMenu>() is { } menu)
                Assert.True(menu.GameObject.GetInChildren<Button>()!.Interactable);
        }

        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Whoever_taps_skip_twice_opens_nothing_below()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        var winning = TownStage.WinStages(2);
        game.Player.Until(() => winning.IsCompletedSuccessfully);
        GameService.Instance.Restart();
        game.Player.Tap("Tap to begin");
        game.Player.Until(static () => Player.IsInTown && ScreenSearch.Find("SkipLesson", out _) != null);
        var key = ScreenSearch.Find("SkipLesson", out _)!.Transform;

        // Here the key that sells diamonds lies below it.
        var place = key.ToWorld(key.Rect.Center + new Vector2(40, 0));
        for (int tap = 0; tap < 2; tap++)
        {
            InputFeed.TouchDown(0, place);
            InputFeed.TouchUp(0, place);
            game.Player.Pass(8);
        }

        Assert.True(GameService.Instance.TutorialManager.IsPlaying(TutorialType.None));
        Assert.Null(TouchDispatcher.Selected);
    }

    /// <summary>Neither a finger beside what the hand points at nor a wheel over it leads away from the lesson.</summary>
    private static void Fumble(Player player, Vector2 hand)
    {
        var target = WidgetAt(hand);
        if (target == null) return;
        for (int x = -160; x <= 160; x += 8)
            for (int y = -160; y <= 160; y += 8)
            {
                var there = HitTest.Top(hand + new Vector2(x, y));
                Assert.True(there == null || there.IsWithin(target.GameObject) || there.GetInParents<OutGameTutorialPlayer>() != null, $"{there} answers beside {target}");
            }

        if (target.GameObject.GetInParents<ScrollView>() is not { } list) return;
        var offset = list.Offset;
        InputFeed.Wheel(hand, -3);
        player.Pass(20);
        Assert.Equal(offset, list.Offset);
    }

    private static LabelledWidget? WidgetAt(Vector2 place) => HitTest.Top(place) is { } hit ? hit.GetInParents<LabelledWidget>() : null;
}
