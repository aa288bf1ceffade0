using Game.Services.Texts;
using Game.Ui.Rows.Events;
using QvEngine.Layouts;
using QvEngine.Widgets;
using DayData = Game.Ui.Rows.Events.EventWeeklyAttendanceListItem.EventListItemData;

namespace Game.Features.Events;

/// <summary>Days that a package opens: before it is bought there is a key to it, and afterwards one that takes all that has come.</summary>
public sealed class EventPaymentAttendanceView : EventAttendanceViewBase
{
    [Bind] private ListView _items;
    [Bind] private Button _btnPackageMove;
    [Bind] private Button _btnReward;

    private List<DayData> _days = [];

    protected override void UpdateView(List<DayData> days)
    {
        _days = days;
        bool isBought = days.Exists(static day => day.IsPossibleReward || day.IsComplete);
        _btnPackageMove.GameObject.SetActive(!isBought);
        string? package = MetaTableManager.PackageShopRepository.Get(Info.MetaData!.PackageShopId)?.StrLabelTitle;
        _btnPackageMove.Text = LocalText.GetStringFormat("Event_Pantry_Open", LocalText.GetString(package));
        _btnReward.GameObject.SetActive(isBought);
        _btnReward.LooksEnabled = days.Exists(static day => day.CanReceive);
        _items.Init<EventPaymentAttendanceListItem>(days.Count, (row, index) => row.UpdateView(days[index]));
        _items.Refill();
    }

    [Bind]
    private void OnClick_PackageShopMove()
    {
        if (_content != null) _content.OnShortCut(Info.MetaData!.ShortCutPackage);
    }

    [Bind]
    private void OnClick_Reward()
    {
        if (_content != null) _content.OnReqReceiveEventReward(Info, [.. _days.Where(static day => day.CanReceive).Select(static day => day.MetaId)]);
    }
}
