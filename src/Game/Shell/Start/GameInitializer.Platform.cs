using Game.Platform;
using Game.Services.Network;
using Game.Services.Texts;
using QvEngine.Storage;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;

namespace Game.Shell.Start;

/// <content>Configuration, maintenance, version, terms, the platform's account, and the tables.</content>
public sealed partial class GameInitializer
{
    private const string LanguageKey = "UserLanguageSetting";

    /// <summary>What a device says of Chinese in its traditional letters.</summary>
    private static readonly string[] TraditionalChinese = ["TW", "HK", "Hant"];

    private Action? _policyAgreed;
    private Action? _providerChosen;

    /// <summary>The player accepted the terms.</summary>
    public void AgreePolicy() => _policyAgreed?.Invoke();

    /// <summary>The player chose how to sign in.</summary>
    public void StartLogin() => _providerChosen?.Invoke();

    /// <summary>The device's language, or the one that the player chose.</summary>
    private static LocalizeType GetStartLanguage()
    {
        string device = NativeUtil.Instance.GetLanguage();
        string name = device.Split('_', '-')[0];
        if (name == "zh") name = Array.Exists(TraditionalChinese, mark => device.Contains(mark, StringComparison.OrdinalIgnoreCase)) ? "zh-Hant" : "zh-Hans";
        LocalizeType language = Languages.Find(language => language.Device == name) ?? LocalizeType.ENG;
        return Preferences.HasKey(LanguageKey) ? (LocalizeType)Preferences.GetInt(LanguageKey, (int)LocalizeType.ENG) : language;
    }

    /// <summary>For the texts of the first minutes.</summary>
    internal static void ProcessSystemLanguageSetup() => Game.SetLocalizeType(GetStartLanguage(), false);

    private async Task ProcessLoadCDN()
    {
        ShowStep(0.1f, "Sys_Msg_Verify_Platform");
        if (!await Game.ProcessLoadCDN().WaitAsync(Lifetime)) await Stop();
    }

    /// <summary>Damaged files were found, of saves or of settings and accounts: the player reads what became of them before signing in.</summary>
    private async Task ShowSaveNotice()
    {
        string? small = PlayerFiles.Rescue switch
        {
            FileRescue.Restored => "SYS_MSG_FILES_RESTORED",
            FileRescue.BegunAnew => "SYS_MSG_FILES_BEGUN_ANEW",
            _ => null,
        };
        foreach (string? key in (string?[])[ServerLink.SaveNotice, small])
            if (key != null) await Answer(done => Game.PopupManager.OpenMessagePopup(LocalText.GetSystemString(key), done));
        (ServerLink.SaveNotice, PlayerFiles.Rescue) = (null, FileRescue.None);
    }

    private async Task ProcessCheckInspection()
    {
        // The platform takes its time at the first start of a program, and gets a frame of its own for it.
        await Task.Yield();
        Game.PlatformService.InitializeZorlaPlus();
        Game.PlatformService.AppsFlyerEventStartEvent();
        if (Game.CDNConfig.IsCloseServer(out var notice) && notice != null)
        {
            _introScene.SetCheckServer(notice.MessageType, notice.Message, notice.StartDt, notice.EndDt);
            await Stop();
        }

        await Answer(done =>
        {
            if (!Game.CheckUpdateVersion(true, done)) done();
        });
    }

    private async Task ProcessCheckPublisherPolicy()
    {
        if (Game.PlatformService.IsAgreePolicy()) return;
        await Answer(done =>
        {
            _policyAgreed = done;
            _introScene.SetPolicy(true);
        });
    }

    /// <summary>
    /// Whoever played here before comes in without a question. Not so who has no name yet: the way to another player leads through the town, and until
    /// they are there nobody else could get at their own.
    /// </summary>
    private async Task DoneCheckPublisherPolicy()
    {
        var platform = Game.PlatformService;
        if (platform.IsExistUserId && platform.IsNameless) platform.MakeRoom();
        if (platform.IsExistUserId && platform.CheckSameConnectedServer()) return;
        (platform.SnsProviderType, platform.UserId) = ("", "");
        await Answer(done =>
        {
            _providerChosen = done;
            _introScene.SetSnsSetup(true);
        });
    }

    private async Task ProcessPlatformLogin()
    {
        Game.PlatformService.SendAppsFlyerEvent(TS2_EventType.ts2_linkaccount, TS_EventProcessType.begin);
        await Answer(Game.UserAuth.PlatformLogin);
        Game.PlatformService.SendAppsFlyerEvent(TS2_EventType.ts2_linkaccount, TS_EventProcessType.end);
        await Game.UITextureDownload.OnInitializeAsync().WaitAsync(Lifetime);
        _introScene.SetServer();
    }

    private async Task ProcessLoadMetaTable()
    {
        ShowStep(0.2f, "Sys_Msg_Game_data_Load");
        if (!await Game.ProcessLoadMetaTable().WaitAsync(Lifetime)) await Stop();
        Game.PlatformService.InitializeIAPProduct();
        Game.SetLocalizeType(GetStartLanguage(), true);
    }
}
