using Game.Features.Events;
using Game.Features.Shops.Packages;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvMetaTable.Defines;

namespace Journey.Tests.Town;

/// <summary>What leads on from the events at the door.</summary>
public sealed class EventDoorTest
{
    [Fact]
    public void The_key_to_what_is_sold_leads_to_its_shelf_and_the_event_does_not_stay_in_the_way()
    {
        using var game = new PlayedGame(usesLine: false);
        game.Open();
        game.Player.BecomePlayer("Juno");
        game.Clock.Ahead = TimeSpan.FromDays(2);
        game.BreakOff();
        game.Player.Until(static () => GameService.Instance.DataManager.Packageshop.PackageDisplayStands.Count > 0);
        // First all events of the day call by themselves, after the news.
        var popups = GameService.Instance.PopupManager;
        game.Player.Until(() =>
        {
            if (popups.IsOpenPopup(PopupId.EventBanner)) return true;
            popups.CloseAll();
            return false;
        });
        Follow(game, EventType.EventSeasonPass, 4, "_btnPass", "event_pass");
        Follow(game, EventType.PaymentAttendance, 3, "_btnPackageMove", "starter");
        Assert.Empty(game.Errors);
    }

    private static void Follow(PlayedGame game, EventType type, int group, string key, string shelf)
    {
        var popups = GameService.Instance.PopupManager;
        popups.CloseAll();
        var showing = ContentBase.OfScene<EventBannerContent>().Show(type, group);
        game.Player.Until(() => showing.IsCompleted);
        game.Player.Tap(key);
        game.Player.Until(() => popups.GetTopPopup() is PackageshopMainPopup { IsOpened: true } && !popups.IsOpenPopup(PopupId.EventBanner));
        Assert.Equal(shelf, ContentBase.OfScene<PackageshopMainContent>().CurrentShelf?.Name);
    }
}
