using Game.Data;
using Game.Features.Events;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Data;

/// <summary>The page of events, with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class EventPageTest : IDisposable
{
    private const int LanternRoad = 31, BusyWeek = 32, LeagueLadder = 33, TeaTime = 41, Calendar = 42;

    private readonly SignedInGame _game = new();

    private static EventContent Events => ContentBase.OfScene<EventContent>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_kind_pays_once_and_an_event_ends_while_its_page_is_open()
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        _game.Arrange(static player =>
        {
            player.Reached(QuestObject.CampaignStageClear, 1, 2000005);
            player.Did(QuestObject.ExpeditionCompletion, 3);
            player.Reached(QuestObject.LeagueWarTier, 1, 1);
            player.Did(QuestObject.AccessTime, 3);
        });
        var tables = GameService.Instance.MetaTableManager;
        foreach (int eventId in (int[])[LanternRoad, BusyWeek, LeagueLadder, TeaTime, Calendar])
        {
            Visit(eventId);
            int reward = eventId == Calendar
                ? EventMonthlyAttendanceView.Month[0].RewardId
                : tables.EventContentsRepository.GetGroupDatas(eventId)![0].RewardId;
            var present = UIUtils.GetMainRewardItemData(reward, 0)!;
            long before = Owned();
            _game.Tap("_btnGetAll");
            _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
            Assert.Equal(before + present.Amount, Owned());
            popups.GetTopPopup()!.Close();

            // Neither this page nor a new one pays it again.
            _game.Tap("_btnGetAll");
            FrameLoop.Step();
            popups.CloseAll();
            Visit(eventId);
            _game.Tap("_btnGetAll");
            FrameLoop.Step();
            Assert.Equal(before + present.Amount, Owned());
            popups.CloseAll();

            long Owned() => SignedInGame.Data.Inventory.GetCurrencyAmount(present.MetaId) + SignedInGame.Data.Inventory.GetItemAmount(present.MetaId);
        }

        // The week passes while the player looks at it, and the next one begins at nothing.
        GameService.Instance.ToastManager.OnInitialize(GameService.Instance.SceneController.GetCurScene()!);
        Visit(BusyWeek);
        Assert.True(Info(BusyWeek).UserEventMission![0].Rewarded);
        _game.Clock.Ahead += TimeSpan.FromDays(7);
        _game.Ask(SignedInGame.Data.ContentUnlock.RequestContentsInfoAsync);
        _game.Until(() =>
        {
            Assert.DoesNotContain(LocalText.GetString("Event_Close_Msg"), Player.Texts());
            return Info(BusyWeek) is { IsOver: false, UserEventMission: [{ Rewarded: false, QuestScore: 0 }, ..] };
        });
        Assert.True(popups.IsOpenPopup(PopupId.Event));
    }

    /// <summary>Missions and passes ask for more minutes than there are cups.</summary>
    [Fact]
    public void Time_in_the_game_counts_on_after_the_last_cup_of_tea()
    {
        // With a new month the calendar begins anew.
        if (_game.Clock.GetUtcNow().AddDays(1).Day == 1) _game.Clock.Ahead += TimeSpan.FromDays(1);
        _game.Arrive();
        _game.OpenStage();
        _game.Arrange(static player => player.Did(QuestObject.AccessTime, 30));
        _game.Ask(static done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, true));
        Visit(TeaTime);
        _game.Tap("_btnGetAll");
        _game.Until(static () => !SignedInGame.Data.Event.HasEventType(EventType.AccessTime));

        double minuteLater = Time.UnscaledNow + 61;
        _game.Clock.Ahead += TimeSpan.FromMinutes(1);
        _game.Until(() => Time.UnscaledNow > minuteLater);
        long minutes = 0;
        _game.Until(() =>
        {
            _game.Arrange(player => minutes = player.Tally(QuestObject.AccessTime));
            return minutes > 30;
        });

        // At midnight the open page brings the day's present, although no event ends then.
        Visit(Calendar);
        int days = Presents();
        _game.Clock.Ahead += TimeSpan.FromDays(1) - _game.Clock.GetUtcNow().TimeOfDay - TimeSpan.FromSeconds(1);
        _game.Ask(SignedInGame.Data.ContentUnlock.RequestContentsInfoAsync);
        _game.Until(() => Presents() == days + 1);

        static int Presents() => EventMonthlyAttendanceView.Month.Count(static day => SignedInGame.Data.Event.IsAttendancePossibleReward(day.Id, day.Day));
    }

    [Fact]
    public void Who_has_looked_at_another_window_goes_on_where_they_were()
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        _game.Arrange(static player => player.Did(QuestObject.ExpeditionCompletion, 3));
        _game.Ask(static done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, true));
        Visit(BusyWeek);
        var (week, cup) = (Info(BusyWeek), Info(TeaTime).UserEventMission![0]);
        var left = Info(TeaTime).LeftFor(cup, null);
        ApplicationEvents.SetFocus(false);
        double back = Time.UnscaledNow + 60;
        _game.Until(() => Time.UnscaledNow >= back);
        ApplicationEvents.SetFocus(true);

        // The click that brings the game back counts.
        _game.Tap("_btnGetAll");
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.Same(week, Info(BusyWeek));

        // The minute does not, whatever was collected since.
        Assert.Equal(Time.UnscaledNow - back, (left - Info(TeaTime).LeftFor(cup, null)).TotalSeconds, 0.1);
    }

    [Fact]
    public void A_cup_of_tea_that_gets_ready_under_the_players_eyes_has_its_mark()
    {
        _game.Arrive();
        _game.OpenStage();
        _game.Arrange(static player => player.Did(QuestObject.AccessTime, 2));
        _game.Ask(static done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, true));

        // However long the answers take, the last minute begins when the player comes back.
        ApplicationEvents.SetFocus(false);
        Visit(TeaTime);
        Assert.False(HasMark());
        _game.Arrange(static player => player.Did(QuestObject.AccessTime, 1));
        ApplicationEvents.SetFocus(true);
        Assert.Equal(60, Info(TeaTime).LeftFor(Info(TeaTime).UserEventMission![0], null).TotalSeconds, 0.1);
        _game.Until(HasMark);

        static bool HasMark() => SignedInGame.Data.Event.HasEventReward(EventType.AccessTime, TeaTime);
    }

    private static EventInfoData Info(int eventId) => SignedInGame.Data.Event.GetEventInfos(EventPopupType.List)!.Single(info => info.MetaId == eventId);

    private void Visit(int eventId)
    {
        var opening = Events.OnReqGetEventInfo(eventId);
        _game.Until(() => opening.IsCompleted);
    }
}
