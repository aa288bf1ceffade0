using Game.Data;
using Game.Features.Events;
using Game.Ui;
using Game.Ui.Popups;
using LocalServer.Events;
using QvMetaTable.Defines;

namespace Play.Tests.Data;

/// <summary>The events that call at the door, with a real server behind them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class EventBannerTest : IDisposable
{
    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public async Task A_newcomer_is_welcomed_once_a_day_and_takes_the_first_present_once()
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        var door = ContentBase.OfScene<EventBannerContent>();
        var reading = SignedInGame.Data.Event.GetUserEventMissionsAsync(EventPopupType.Banner);
        _game.Until(() => reading.IsCompleted);
        var calling = door.ShowAllOfToday(3);
        _game.Until(() => calling.IsCompleted);
        Assert.True(popups.IsOpenPopup(PopupId.EventBanner));
        var info = Assert.Single(door.Banners);
        Assert.Equal(EventType.WeeklyAttendance, info.MetaData!.EventType);
        var picture = SignedInGame.Data.Event.SetBgSpriteAsync(info.MetaData.ImageResource1);
        _game.Until(() => picture.IsCompleted);
        Assert.NotNull(await picture);

        var day = EventBannerContent.GetDays(info)[0];
        Assert.True(day is { IsPossibleReward: true, IsComplete: false, IsCurrentDay: true });
        long before = SignedInGame.Data.Inventory.GetAmount(RewardType.Currency, InventoryDataManager.FreeDiaId);
        door.OnReqReceiveEventReward(info, [day.MetaId]);
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.Equal(before + day.RewardData!.Amount, SignedInGame.Data.Inventory.GetAmount(RewardType.Currency, InventoryDataManager.FreeDiaId));
        Assert.True(EventBannerContent.GetDays(info)[0].IsComplete);

        popups.CloseAll();
        calling = door.ShowAllOfToday(3);
        Assert.True(calling.IsCompleted);
        Assert.False(popups.IsOpenPopup(PopupId.EventBanner));

        // Whoever asks for it sees it again.
        var asked = door.Show(EventType.WeeklyAttendance, info.MetaData.GroupNum);
        _game.Until(() => asked.IsCompleted);
        Assert.True(popups.IsOpenPopup(PopupId.EventBanner));
    }

    [Fact]
    public void Who_has_nothing_to_give_today_does_not_call()
    {
        _game.Clock.Ahead = TimeSpan.FromDays(1);
        _game.Arrive();
        _game.OpenStage();
        var door = ContentBase.OfScene<EventBannerContent>();
        var reading = SignedInGame.Data.Event.GetUserEventMissionsAsync(EventPopupType.Banner);
        _game.Until(() => reading.IsCompleted);
        Assert.True(SignedInGame.Data.Event.HasEventType(EventType.EventSeasonPass));
        var calling = door.ShowAllOfToday(3);
        _game.Until(() => calling.IsCompleted);
        var callers = door.Banners.ConvertAll(static info => info.MetaData!.EventType);
        Assert.Contains(EventType.WeeklyAttendance, callers);
        Assert.DoesNotContain(EventType.EventSeasonPass, callers);
    }

    /// <summary>Its key would open nothing.</summary>
    [Fact]
    public void What_has_given_its_last_present_leaves_the_town()
    {
        _game.Arrange(static player => new EventBook(player).Get(EventType.WeeklyAttendance, 1).Run.Days = 7);
        _game.Arrive();
        _game.OpenStage();
        var door = ContentBase.OfScene<EventBannerContent>();
        var asked = door.Show(EventType.WeeklyAttendance, 1);
        _game.Until(() => asked.IsCompleted);
        var info = Assert.Single(door.Banners);
        door.OnReqReceiveEventReward(info, EventBannerContent.GetDays(info).ConvertAll(static day => day.MetaId));
        _game.Until(() => !SignedInGame.Data.Event.HasEventId(EventPopupType.Banner, info.MetaId));
    }
}
