using Game.Services;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Rows.Events;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Lobby.Menus;

/// <summary>What is new on the left, what one owns and seldom needs on the right, and the events that call for a visit.</summary>
public sealed class LobbyRightMenu : ContentViewBase
{
    [Bind] private ListView _bannerList;
    [Bind] private Image _imgSeasonPass;
    [Bind] private Button[] _buttons = [];

    private List<EventBannerButtonListItem.ItemData> _banners = [];
    private bool _isEnabled = true;
    private DateTime _askedOn;

    public void SetEventBanner()
    {
        var events = DataManager.Event.GetEventInfos(EventPopupType.Banner);
        _bannerList.GameObject.SetActive(events is { Count: > 0 });
        if (events is null) return;
        _banners = [.. events.Select(static (info, index) => new EventBannerButtonListItem.ItemData(index, info.MetaId)).OrderBy(static row => row.BannerOrderNum)];
        _bannerList.Init<EventBannerButtonListItem>(_banners.Count, UpdateScroll_EventBanner, (_, index) => OnClick_EventBanner(_banners[index]));
        UpdateEventBanner();
    }

    public void UpdateEventBanner() => _bannerList.Refresh();

    public void SetSeasonPass() => _imgSeasonPass.Sprite = AtlasService.GetCommon(DataManager.Mission.IsSeasonPassActive() ? "common_btn_mission_c" : "common_btn_mission");

    /// <param name="isCheck">Whether a lesson that plays keeps the keys shut.</param>
    public void SetEnableBtn(bool isCheck)
    {
        _isEnabled = !isCheck || !GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame);
        foreach (var button in _buttons) button.Interactable = _isEnabled;
        UpdateEventBanner();
    }

    protected override void OnShown()
    {
        DataManager.Mission.ActionSeasonPass += SetSeasonPass;
        DataManager.Mission.ActionEventBanner += UpdateEventBanner;
        DataManager.Event.ActionEventBanner += SetEventBanner;
        DataManager.Event.AccessTimeCounted += FollowDay;
        GameService.Instance.TutorialManager.EndedInTown += Unlock;
        // In a frame of its own: to open the page takes one.
        CallLater(0, () => LobbyScene.AskForNews(AskForNews));
        SetSeasonPass();
        SetEventBanner();
        SetEnableBtn(true);
    }

    protected override void OnHidden()
    {
        DataManager.Mission.ActionSeasonPass -= SetSeasonPass;
        DataManager.Mission.ActionEventBanner -= UpdateEventBanner;
        GameService.Instance.TutorialManager.EndedInTown -= Unlock;
        // At the end of the game the events may be gone already.
        if (DataManager.Event == null) return;
        DataManager.Event.ActionEventBanner -= SetEventBanner;
        DataManager.Event.AccessTimeCounted -= FollowDay;
    }

    private void Unlock() => SetEnableBtn(false);

    /// <summary>
    /// Whoever rests in town over midnight sees the new day's events, sales and presents a minute later. A shop that was entered sooner has asked
    /// for the day, but not for these marks.
    /// </summary>
    private void FollowDay()
    {
        if (!DataManager.IsNewDay && Util.IsSameDay(_askedOn)) return;
        LobbyScene.AskForNews(AskForNews);
        LobbyScene.AskForNews(DataManager.Mission.OnReqMissionLobbyAlarm);
    }

    private void AskForNews()
    {
        _askedOn = Util.GetCurrentDateTime();
        DataManager.Inbox.RequestMailList();
        _ = AskForPackages();
        DataManager.Packageshop.RequestDailyFree(null);
        DataManager.Packageshop.RequestExpireItems(null);
        LobbyScene.Run(static lobby => _ = lobby.Notice.GetAll(false, 0));
    }

    /// <summary>Passes are on sale as long as their events last.</summary>
    private static async Task AskForPackages()
    {
        await DataManager.FollowDay();
        if (!GameService.IsDestroyed) GameService.Instance.NetworkHandler.InBackground(DataManager.Packageshop.RequestPackageInfo);
    }

    private void UpdateScroll_EventBanner(EventBannerButtonListItem item, int index)
    {
        item.UpdateView(_banners[index]);
        item.SetActiveButton(_isEnabled);
    }

    private static void OnClick_EventBanner(EventBannerButtonListItem.ItemData data) =>
        LobbyScene.Run(lobby => _ = lobby.OpenEventBannerPopup(data.EventType, data.GroupNum));

    [Bind] private void OnClick_Package() => LobbyScene.Run(static lobby => _ = lobby.Enter(() => lobby.OnSelectPackageShop()));

    [Bind] private void OnClick_Event() => LobbyScene.Run(static lobby => _ = lobby.OnSelectEvent());

    [Bind] private void OnClick_Inventory() => LobbyScene.Run(static lobby => lobby.OnSelectInventory());

    [Bind] private void OnClick_Mail() => LobbyScene.Run(static lobby => lobby.OnSelectMail());

    [Bind] private void OnClick_Setting() => LobbyScene.Run(static lobby => lobby.OnOpenSetting());

    [Bind] private void OnClick_Notice() => LobbyScene.Run(static lobby => lobby.OnSelectNotice(0));

    /// <summary>Whoever does not know yet whether a pass runs hears it at its door.</summary>
    [Bind]
    private void OnClick_SeasonPass()
    {
        if (DataManager.Mission.SeasonPassInfo is { AvailSeasonPass: false }) ToastManager.ShowSystemMsgStringId("SeasonPass_Coming_Soon");
        else LobbyScene.Run(static lobby => lobby.OnSelectSeasonPass());
    }
}
