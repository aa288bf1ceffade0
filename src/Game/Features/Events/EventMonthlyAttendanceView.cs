using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Events;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Events;

/// <summary>
/// A week of the month's calendar: six days and a great one. The next week opens when all seven presents of this one are taken, and the next
/// month when this one is over.
/// </summary>
public sealed class EventMonthlyAttendanceView : EventViewBase
{
    private const long MillisecondsPerSecond = 1000;

    [Bind] private Text _txtWeek;
    [Bind] private Countdown _expiry;
    [Bind] private AttendListItem[] _items = [];
    [Bind] private AttendListItemLarge _itemLarge;
    [Bind] private Button _btnGetAll;

    /// <summary>The days of the month that runs, or none before the server's first answer.</summary>
    public static IReadOnlyList<EventMonthlyAttendanceRewardData> Month =>
        MetaTableManager.EventMonthlyAttendanceRepository.Get(DataManager.Event.AttendanceInfoResponse?.AttendanceId ?? 0) is { } month
            ? MetaTableManager.EventMonthlyAttendanceRewardRepository.GetRewardGroupDatas(month.RewardGroupNum) : [];

    private static List<EventMonthlyAttendanceRewardData> Week
    {
        get
        {
            int week = DataManager.Event.GetAttendanceWeek();
            return [.. Month.Where(day => day.Week == week)];
        }
    }

    private static List<int> WaitingDays =>
        [.. Week.Where(static day => DataManager.Event.IsAttendancePossibleReward(day.Id, day.Day)).Select(static day => day.Id)];

    public override void UpdateView()
    {
        base.UpdateView();
        var week = Week;
        _txtWeek.Value = LocalText.GetStringFormat("Monthly_Attendance_Week_Text", DataManager.Event.GetAttendanceWeek());
        for (int i = 0; i < _items.Length; i++)
        {
            _items[i].GameObject.SetActive(i < week.Count - 1);
            if (i < week.Count - 1) _items[i].UpdateView(new AttendListItem.AttendListItemData(week[i], i));
        }

        _itemLarge.GameObject.SetActive(week.Count > 0);
        if (week.Count > 0) _itemLarge.UpdateView(new AttendListItemLarge.AttendListItemLargeData(week[^1], week.Count - 1));
        _btnGetAll.LooksEnabled = WaitingDays.Count > 0;
        ShowExpiry(_expiry, () => _ = _content.UpdateEndEventData());
    }

    /// <summary>How long the month still lasts, and at last that it is over.</summary>
    public static void ShowExpiry(Countdown time, Action done) => time.Begin(
        (DataManager.Event.AttendanceInfoResponse?.AttendanceExpireTime ?? 0) * MillisecondsPerSecond, done, static left => left > TimeSpan.Zero
            ? LocalText.GetStringFormat("Monthly_Attendance_RemainTime", UIUtils.GetRemainingDateString2(left))
            : LocalText.GetString("Monthly_Attendance_EventEnd"));

    protected override void OnStarted()
    {
        foreach (var day in _items) day.ClickEventReward = OnClick_ItemReward;
        _itemLarge.ClickEventReward = OnClick_ItemReward;
    }

    private void OnClick_ItemReward(int day) => _content.OnReqMonthlyAttendanceRewardGet(Info, [day]);

    [Bind] private void OnClick_RewardGetAll() => _content.OnReqMonthlyAttendanceRewardGet(Info, WaitingDays);

    [Bind] private void OnClick_RewardInfo() => _content.OnRewardInfo();
}
