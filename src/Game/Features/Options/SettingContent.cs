using Game.Features.Sponsors;
using Game.Platform;
using Game.Services;
using Game.Services.Texts;
using Game.Settings;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine.Storage;
using QvMetaTable.Defines;
using EventType = QvApiModels.Event.Enums.EventType;
using ServerInfo = Game.Services.Delivery.CDNConfig.ServerInfo;

namespace Game.Features.Options;

/// <summary>The player's own choices, and what they can do with their account.</summary>
public sealed partial class SettingContent : ContentBase
{
    private const string LanguageKey = "UserLanguageSetting";

    private SettingPage? _view;

    /// <summary>What the player wants to be told about. It is kept when the page closes.</summary>
    public AlarmChoices Alarms { get; private set; } = null!;

    /// <summary>By whose accounts a player can sign in.</summary>
    public List<SnsProvider> SnsProviders { get; private set; } = [];

    public IReadOnlyList<ServerInfo> Servers { get; private set; } = [];

    private static PlatformService Platform => GameService.Instance.PlatformService;

    public override void OnStartContent()
    {
        Alarms = new AlarmChoices();
        SnsProviders = Platform.IsHuawei ? [SnsProvider.Guest, SnsProvider.Facebook] : [SnsProvider.Guest, SnsProvider.GooglePlayGame, SnsProvider.Facebook];
        Servers = GameService.Instance.CDNConfig.GetServerInfoList();
        PageManager.OpenPage(PageId.Setting, page =>
        {
            _view = (SettingPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>The place that the login names, as long as it is on the list; else the server of the configuration.</summary>
    public static bool IsSelected(ServerInfo server)
    {
        var configuration = GameService.Instance.CDNConfig;
        string name = HomeRegion.Value switch
        {
            1 => "DQ_DEV",
            2 => "DQ",
            3 or 4 or 5 => "LIVE_JAPAN",
            6 => "LIVE_KOREA",
            _ => "LIVE",
        };
        if (HomeRegion.Value == 0 || !configuration.GetServerInfoList().Any(IsNamed)) name = configuration.GetServerName();
        return IsNamed(server);

        bool IsNamed(ServerInfo one) => string.Equals(one.ServerName, name, StringComparison.OrdinalIgnoreCase);
    }

    public static void SetVolumes(float music, float effects) => GameService.Instance.SoundManager.SetAndSaveVolume(music, effects);

    public void ShowLanguageSettingPopup() => PopupManager.OpenPopup(PopupId.SettingLanguage, popup => ((SettingLanguagePopup)popup).OnInitialize(this));

    public void ShowDiamondPopup() => PopupManager.OpenPopup(PopupId.SettingDiamonds);

    /// <summary>Whom the player supports among those who make films about the game.</summary>
    public void OnSelectCPS() => _ = OfScene<CPSContent>().OnStartContentAsync();

    public void ShowBlockSettingPopup() => OfScene<SettingBlockContent>().OnStartContent();

    /// <summary>Everything on the screen is written anew in another language, so the game starts again.</summary>
    public void SetLanguage(LocalizeType language)
    {
        var game = GameService.Instance;
        if (language == game.GetLocalizeType()) return;
        Preferences.SetInt(LanguageKey, (int)language);
        Preferences.Save();
        game.SetLocalizeType(language, true);
        Alarms.Apply();
        game.Restart();
    }

    /// <summary>Asks first: the player signs in anew on the other server.</summary>
    public void SelectServer(ServerInfo server)
    {
        if (IsSelected(server)) return;
        PopupManager.OpenMessagePopup_ConfirmCancel(
            "", LocalText.GetString("Server_Change_Notice"), LocalText.GetString("Common_Execute_Change"), LocalText.GetString("Common_Btn_Close"), () =>
            {
                Platform.SelectLiveServer = server.ServerName;
                HomeRegion.Forget();
                Platform.SavePrefs();
                Platform.ChangeServer();
            });
    }

    public void Logout() => Platform.Logout();

    /// <summary>Deletes the account, after a question.</summary>
    public void Unregister() => PopupManager.OpenMessagePopup_Deed(
        "", LocalText.GetString("SYS_MSG_DO_LEAVE_MEMBER"), LocalText.GetString("Setting_Btn_Unregister"), Stake.Loses, () => Platform.LeaveMember(isAllowed =>
        {
            if (!isAllowed) return;
            NetworkHandler.Member.UnregisterAsync(static _ =>
            {
                Platform.AppEventWithdraw();
                Util.ApplicationQuit();
            });
        }));

    /// <summary>Achievements are deeds of the tour through the town, also after it has left the list of events.</summary>
    public void ShowAchievement()
    {
        int groupNum = MetaTableManager.EventRepository.GetEventData(QvMetaTable.Defines.EventType.PartMission)?.GroupNum ?? 0;
        _ = NetworkHandler.Event.GetUserEventMissionsAsync(EventType.PartMission, groupNum, false, static answer => Platform.ShowAchievement(answer));
    }
}
