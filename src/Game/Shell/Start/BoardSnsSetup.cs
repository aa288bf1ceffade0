using Game.Platform;
using Game.Services.Texts;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Shell.Start;

/// <summary>How the game shall know the player next time.</summary>
public sealed class BoardSnsSetup : Component
{
    [Bind] private ListView _loopScrollRect;

    private readonly List<SnsListItem.ItemData> _snsProviderItems = [];
    private IntroScene _scene = null!;

    public void Initialize(IntroScene scene)
    {
        _scene = scene;
        _snsProviderItems.Clear();
        if (!GameService.Instance.BuildConfig.IsHuawei) Add(SnsProvider.GooglePlayGame);
        Add(SnsProvider.Facebook);
        Add(SnsProvider.Guest);
        _loopScrollRect.Init<SnsListItem>(_snsProviderItems.Count, UpdateItem);
        _loopScrollRect.Refill();
    }

    private void Add(SnsProvider provider) => _snsProviderItems.Add(new SnsListItem.ItemData { SnsProvider = provider, Category = SnsListItem.ItemData.CategoryType.Login });

    private void UpdateItem(SnsListItem row, int index)
    {
        row.ClickEvent = OnClick;
        row.UpdateView(_snsProviderItems[index]);
    }

    private void OnClick(ListItem.ListItemData item)
    {
        var popups = GameService.Instance.PopupManager;
        var provider = ((SnsListItem.ItemData)item).SnsProvider;
        if (!provider.IsConnectEnable(out string message)) popups.OpenMessagePopup(message);
        else if (provider != SnsProvider.Guest) Start(provider);
        else
        {
            popups.OpenMessagePopup_ConfirmCancel(
                "", LocalText.GetSystemString("SYS_MSG_GUEST_LOGIN_CAUTION"), LocalText.GetSystemString("SYS_MSG_PROGRESS_GUEST"),
                LocalText.GetSystemString("SYS_MSG_ACCOUNT_LINK"), () => Start(provider));
        }
    }

    private void Start(SnsProvider provider)
    {
        PlatformService.connectingSnsProvider = provider;
        _scene.StartLogin();
    }
}
