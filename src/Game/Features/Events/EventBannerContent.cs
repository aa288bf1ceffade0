using System.Globalization;
using Game.Data;
using Game.Services;
using Game.Shell;
using Game.Ui.Popups;
using Game.Ui.Rows.Events;
using QvEngine.Input;
using QvEngine.Storage;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using DayData = Game.Ui.Rows.Events.EventWeeklyAttendanceListItem.EventListItemData;

namespace Game.Features.Events;

/// <summary>Events that call at the door: presents for coming. All of them together once a day, or one that the player asks for.</summary>
public sealed partial class EventBannerContent : EventContentBase
{
    private EventBannerPopup? _view;

    /// <summary>Those that are shown one after the other.</summary>
    public List<EventInfoData> Banners { get; private set; } = [];

    /// <summary>The player came for this one event. When all of them call, none leads away from the others.</summary>
    public bool IsAskedFor { get; private set; }

    /// <summary>Shows the events that have not called today and have something to give. The others wait behind their keys.</summary>
    /// <param name="most">No more than so many call.</param>
    /// <param name="waitForTurn">Ends when they may come in.</param>
    public async Task ShowAllOfToday(int most, Func<Task>? waitForTurn = null)
    {
        if (GetCallers(most) is not [_, ..] expected) return;
        await Task.WhenAll(PopupManager.Prepare(PopupId.EventBanner), ReadPictures(expected));
        if (waitForTurn != null) await waitForTurn();
        if (IsGone) return;

        // Meanwhile one may have ended, or the notice board has led to its present.
        var banners = GetCallers(most);
        // What is earned in the course of the day does not call between two battles.
        foreach (var info in GetDueToday()) Preferences.SetInt(KeyOfToday(info.MetaData!), 1);
        Show(banners, isAskedFor: false);
    }

    /// <summary>Shows one event as it stands now. Nothing opens when it is over.</summary>
    public async Task Show(EventType type, int groupNum)
    {
        // Popup and picture are there when the server has answered.
        var popup = PopupManager.Prepare(PopupId.EventBanner);
        var picture = DataManager.Event.GetEventInfo(type, groupNum) is { } known ? ReadPictures([known]) : Task.CompletedTask;
        await DataManager.Event.GetUserEventMissionsAsync(EventPopupType.Banner);
        using (TouchBlock.Begin("an event that was asked for", sparesTouches: true)) await Task.WhenAll(popup, picture);
        if (IsGone || DataManager.Event.GetEventInfo(type, groupNum) is not { } info) return;

        // It need not call any more today.
        Preferences.SetInt(KeyOfToday(info.MetaData!), 1);
        Show([info], isAskedFor: true);
    }

    /// <summary>The days of an event, in their order.</summary>
    public static List<DayData> GetDays(EventInfoData info)
    {
        var missions = info.UserEventMission ?? [];
        var type = info.MetaData!.EventType;
        int currentDay = type == EventType.PaymentAttendance ? missions.Count : missions is [.., var last] ? last.QuestScore : -1;
        return [.. (MetaTableManager.EventWeeklyAttendanceRepository.GetGroupDatas(info.MetaData.GroupNum) ?? []).Select((row, index) =>
        {
            var mission = missions.Find(mission => mission.MetaId == row.Id);
            return type switch
            {
                EventType.WeeklyAttendanceStory => new EventWeeklyAttendanceStoryListItem.ItemData(index, row, mission, currentDay),
                EventType.PaymentAttendance => new EventPaymentAttendanceListItem.ItemData(index, row, mission, currentDay),
                _ => new DayData(index, row, mission, currentDay),
            };
        })];
    }

    /// <summary>Tells the story of a day, whose present follows.</summary>
    public void ReceiveAfterStory(EventInfoData info, int storyGroupId, int day) =>
        GameService.Instance.StoryManager.PlayStoryByGroupId(storyGroupId, () => OnReqReceiveEventReward(info, [day]), true);

    public override void ClosePopup()
    {
        if (_view != null && _view.IsOpened) _view.Close();
    }

    /// <summary>The event's time is over while the player looks at it.</summary>
    public void OnEnded(EventInfoData info)
    {
        DataManager.Event.RemoveEvent(info.MetaData!.EventPopupType, info.MetaData.EventType, info.MetaData.GroupNum);
        if (_view != null && _view.IsOpened) _view.OnClick_Next();
    }

    protected override void UpdateEventView(EventInfoData info)
    {
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    protected override void OnBadges() => DataManager.Event.RemoveEndedBanners();

    private static IEnumerable<EventInfoData> GetDueToday() =>
        (DataManager.Event.GetEventInfos(EventPopupType.Banner) ?? []).Where(static info => info is { MetaData: { } row, IsOver: false } && !Preferences.HasKey(KeyOfToday(row)));

    private static List<EventInfoData> GetCallers(int most) => [.. GetDueToday().Where(HasPresent).OrderBy(static info => info.MetaData!.OrderNum).Take(most)];

    private static bool HasPresent(EventInfoData info) => info.MetaData!.EventType == EventType.EventSeasonPass
        ? GetPassRewards(info).Exists(CanReceive) || GetPassMissions(info, canLeave: false).Exists(static mission => mission.CanReceive)
        : GetDays(info).Exists(static day => day.CanReceive);

    private static Task ReadPictures(List<EventInfoData> banners) => DataManager.Event.ReadPictures(banners.Select(static info => info.MetaData!.ImageResource1));

    private static string KeyOfToday(EventData row)
    {
        string today = Util.GetCurrentDateTime().ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        return string.Create(CultureInfo.InvariantCulture, $"OpenBannerEventPopup_{DataManager.User.UserId}_{row.EventType}_{row.GroupNum}_{today}");
    }

    internal void Show(List<EventInfoData> banners, bool isAskedFor)
    {
        if (banners.Count == 0) return;
        (Banners, IsAskedFor) = (banners, isAskedFor);
        PopupManager.OpenPopup(PopupId.EventBanner, popup =>
        {
            _view = (EventBannerPopup)popup;
            _view.OnInitialize(this);
        });
    }
}
