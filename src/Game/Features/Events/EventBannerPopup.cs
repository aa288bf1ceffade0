using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using Process = Game.Platform.PlatformService.TS_EventProcessType;
using TS1 = Game.Platform.PlatformService.TS1_EventType;
using TS2 = Game.Platform.PlatformService.TS2_EventType;

namespace Game.Features.Events;

/// <summary>Events at the door. The cross, a tap beside and the back key lead to the next one, and after the last back to the lobby.</summary>
public sealed class EventBannerPopup : Popup<EventBannerContent>
{
    [Bind] private EventBannerViewBase[] _views = [];

    private int _index;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        foreach (var view in _views) view.OnInitialize(content);
        _index = -1;
        SendVeskEvent(Process.begin);
        OnClick_Next();
    }

    public override void Close()
    {
        SendVeskEvent(Process.end);
        base.Close();
    }

    public void UpdateView()
    {
        foreach (var view in _views)
            if (view.GameObject.ActiveSelf) view.UpdateView();
    }

    public override void OnClick_Beside() => OnClick_Next();

    [Bind]
    public void OnClick_Next()
    {
        if (_content == null || ++_index >= _content.Banners.Count)
        {
            Close();
            return;
        }

        EscapeCloseEvent = OnClick_Next;
        var info = _content.Banners[_index];
        var view = Array.Find(_views, view => view.EventType == info.MetaData!.EventType);
        foreach (var one in _views) one.GameObject.SetActive(one == view);

        // An event that has ended while it waited for its turn leads on to the next at once.
        if (view != null) view.Show(info);
    }

    private void SendVeskEvent(Process process)
    {
        bool hasPass = _content != null && _content.Banners.Exists(static info => info.MetaData!.EventType == EventType.EventSeasonPass);
        GameService.Instance.PlatformService.SendVeskEvent(TS1.ts1_event, hasPass ? TS2.ts2_pass_event : TS2.ts2_event, process);
    }
}
