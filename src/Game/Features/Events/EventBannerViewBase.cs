using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using DayData = Game.Ui.Rows.Events.EventWeeklyAttendanceListItem.EventListItemData;

namespace Game.Features.Events;

/// <summary>One kind of event at the door: its picture, its name and its days.</summary>
public abstract class EventBannerViewBase : ContentViewBase
{
    [Bind] private Image _imgBg;
    [Bind] private Text _txtName;

    private EventInfoData? _info;

    /// <summary>Which events it shows.</summary>
    public EventType EventType { get; set; }

    protected EventBannerContent? Banners { get; private set; }

    protected EventInfoData Info => _info ?? throw new InvalidOperationException("No event is shown.");

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        Banners = (EventBannerContent)content;
    }

    public void Show(EventInfoData info)
    {
        _info = info;
        _txtName.Value = LocalText.GetString(info.MetaData!.StrName);
        DataManager.Event.LoadImgBg(_imgBg, info.MetaData.ImageResource1);
        UpdateView();
    }

    public void UpdateView() => UpdateView(EventBannerContent.GetDays(Info));

    protected abstract void UpdateView(List<DayData> days);

    /// <summary>Takes the present of a day that has come, and tells about any other.</summary>
    protected void OnClick_Day(ListItem.ListItemData data)
    {
        if (Banners == null || data is not DayData day) return;
        if (day is { IsPossibleReward: true, IsComplete: false }) Receive(Banners, day);
        else RewardCells.Explain(day.RewardData);
    }

    protected virtual void Receive(EventBannerContent content, DayData day) => content.OnReqReceiveEventReward(Info, [day.MetaId]);
}
