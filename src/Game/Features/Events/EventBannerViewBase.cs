using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Events;

/// <summary>One kind of event at the door: its picture and its name.</summary>
public abstract class EventBannerViewBase : ContentViewBase<EventBannerContent>
{
    [Bind] private Image _imgBg;
    [Bind] private Text _txtName;
    [Bind] private Countdown? _time;

    private EventInfoData? _info;

    /// <summary>Which events it shows.</summary>
    public EventType EventType { get; set; }

    protected EventInfoData Info => _info ?? throw new InvalidOperationException("No event is shown.");

    public virtual void Show(EventInfoData info)
    {
        _info = info;
        _txtName.Value = LocalText.GetString(info.MetaData!.StrName);
        DataManager.Event.LoadImgBg(_imgBg, info.MetaData.ImageResource1);
        if (_time != null) _time.Begin(info.UserEndDate ?? info.EndAt ?? 0, () => _content.OnEnded(info), left => WriteTime(info, left));
        UpdateView();
    }

    public abstract void UpdateView();

    protected override void OnHidden()
    {
        if (_time != null) _time.Stop();
    }

    private static string WriteTime(EventInfoData info, TimeSpan left) =>
        LocalText.GetStringFormat(info.MetaData!.StrName + "_Duration", UIUtils.GetRemainingDateString(left));
}
