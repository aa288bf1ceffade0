/*
 * Shows one day of the monthly attendance with its main reward and whether that can be taken or
 * has been. The row data reads both states from DataManager when it is built, and Show derives the
 * button, the marks and the fading from them. A tap does not claim anything here: it passes the
 * day's row id to ClickEventReward, whose owner acts on it. AttendListItemLarge builds on this
 * class through the protected helpers.
 */
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>A day of a month's attendance, with what it brings.</summary>
public class AttendListItem : ListItem<AttendListItem.AttendListItemData>
{
    private const float TakenAlpha = 0.65f;

    [Bind] private Text _txtDay;
    [Bind] private RewardListItem _reward;
    [Bind] private Button _btnGet;
    [Bind] private GameObject _goRewarded;
    [Bind] private CanvasGroup? _taken;
    [Bind] private GameObject[] _goPossibles = [];

    /// <summary>The player takes the reward of this row.</summary>
    [NotInLayout]
    public Action<int>? ClickEventReward { get; set; }

    protected override void Show(AttendListItemData data)
    {
        // A reward already taken rules out the button even while IsPossibleReward is still true.
        bool canTake = data is { IsPossibleReward: true, IsRewarded: false };
        _txtDay.Value = LocalText.GetStringFormat("Monthly_Attendance_Day_Text", data.Day);
        RewardCells.Show(_reward, data.RewardData);
        _btnGet.GameObject.SetActive(canTake);
        ShowPossible(canTake);
        _goRewarded.SetActive(data.IsRewarded);
        // Full opacity is restored explicitly, or a row reused after a taken day would stay faded.
        if (_taken != null) _taken.Alpha = data.IsRewarded ? TakenAlpha : 1;
    }

    protected void ShowPossible(bool isPossible)
    {
        foreach (var mark in _goPossibles) mark.SetActive(isPossible);
    }

    protected void HideReward() => _reward.GameObject.SetActive(false);

    protected override void OnStarted()
    {
        base.OnStarted();
        // Attached once; Data is read at the tap, so the handler serves whichever day is bound by
        // then.
        _btnGet.Clicked += () =>
        {
            if (Data is AttendListItemData data) ClickEventReward?.Invoke(data.MetaId);
        };
    }

    public class AttendListItemData : ListItemData
    {
        public AttendListItemData(EventMonthlyAttendanceRewardData row, int index)
        {
            (Index, MetaId, Day) = (index, row.Id, row.Day);
            // A snapshot: after a claim these flags must be set anew and the row updated again.
            IsRewarded = DataManager.Event.IsAttendanceRewarded(row.Id);
            IsPossibleReward = DataManager.Event.IsAttendancePossibleReward(row.Id, row.Day);
            RewardData = UIUtils.GetMainRewardItemData(row.RewardId, index);
        }

        public int MetaId { get; }

        public int Day { get; }

        public RewardListItem.RewardListItemData? RewardData { get; }

        public bool IsRewarded { get; set; }

        public bool IsPossibleReward { get; set; }
    }
}
