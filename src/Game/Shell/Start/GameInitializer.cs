using Game.Features.Account;
using Game.Platform;
using Game.Services.Texts;
using QvApiModels.Json;
using QvEngine;
using QvEngine.Input;
using static Game.Platform.PlatformService;

namespace Game.Shell.Start;

/// <summary>
/// Leads from the title into the game, one step after the other, each with the answer of the one before. It goes with the title, so a restart
/// has a new one that begins at the beginning. A step that fails tells the player and offers a way on; the chain itself then waits.
/// </summary>
public sealed partial class GameInitializer : Component
{
    private IntroScene _introScene = null!;
    private AccountSelectContent _accountSelectContent = null!;

    /// <summary>The managers are initialised, or the player was told why not.</summary>
    internal bool IsReady { get; private set; }

    /// <summary>A touch on the title leads on.</summary>
    internal bool CanStart { get; private set; }

    private static GameService Game => GameService.Instance;

    /// <summary>The touch on the title.</summary>
    public void StartProcess()
    {
        Game.PlatformService.SendAppsFlyerEvent(TS2_EventType.ts2_title, TS_EventProcessType.begin);
        _ = Guard(Start);
    }

    protected override void OnCreated()
    {
        InputState.AllowsSeveralTouches = false;
        _introScene = Get<IntroScene>()!;
        _accountSelectContent = GameObject.GetOrAdd<AccountSelectContent>();
        Game.GameObject.KeepAcrossScenes();
    }

    protected override void OnStarted()
    {
        _introScene.SetGameInitializer(this);
        _ = Guard(Initialize);
    }

    private async Task Initialize()
    {
        try
        {
            await PlatformService.PrepareAsync().WaitAsync(Lifetime);
            await Game.OnInitialize(_introScene, null).WaitAsync(Lifetime);
            ProcessSystemLanguageSetup();
            _introScene.SetBuildVersion();
            CanStart = true;

            // The player still looks at the title. After the touch they would wait for it.
            _ = Task.Run(WireJson.Prepare);
        }
        finally
        {
            IsReady = true;
        }
    }

    /// <summary>The whole way, in its order.</summary>
    private async Task Start()
    {
        await ProcessLoadCDN();
        await ShowSaveNotice();
        await ProcessCheckInspection();
        await ProcessCheckPublisherPolicy();
        await DoneCheckPublisherPolicy();
        await ProcessPlatformLogin();
        await ProcessLoadMetaTable();
        await ProcessLogin();
        await ProcessIAPPrice();
        ProcessGameSetting();
        await ProcessChatInitialize();
        await ProcessPatchList();
        ProcessLoadAtlas();
        await ProcessServerData();
        await PassOverBreakdown(SendLoginEvent);
        await EndInitProcess();
    }

    private void ShowStep(float progress, string textId)
    {
        _introScene.SetProgress(progress);
        _introScene.SetStepDesc(LocalText.GetSystemString(textId));
    }

    /// <summary>Runs a part of the start. Whatever nobody expected ends in a message that leads back to the title, never in silence.</summary>
    private async Task Guard(Func<Task> steps)
    {
        try
        {
            await steps();
        }
        catch (OperationCanceledException) when (Lifetime.IsCancellationRequested)
        {
            // The game starts again, or ends.
        }
        catch (Exception fault)
        {
            Log.Error("The start", fault);
            if (this != null) TellOfFault(fault);
        }
    }

    private static void TellOfFault(Exception fault)
    {
        Game.PlatformService.CrashlyticsLogException($"The start: {fault}");
        string text = string.Format(System.Globalization.CultureInfo.InvariantCulture, LocalText.GetSystemString("API_ERR_UNKNOWN"), fault.GetType().Name);
        Game.PopupManager.OpenRetryPopup(text, Game.Restart, Services.Util.ApplicationQuit);
    }

    /// <summary>Waits for the first answer of something that calls back. It never comes when the title is gone by then.</summary>
    private Task Answer(Action<Action> ask)
    {
        var answer = new TaskCompletionSource();
        ask(() => answer.TrySetResult());
        return answer.Task.WaitAsync(Lifetime);
    }

    /// <inheritdoc cref="Answer(Action{Action})"/>
    private Task<T> Answer<T>(Action<Action<T>> ask)
    {
        var answer = new TaskCompletionSource<T>();
        ask(value => answer.TrySetResult(value));
        return answer.Task.WaitAsync(Lifetime);
    }

    /// <summary>The start ends here: what the screen shows leads on.</summary>
    private Task Stop() => Answer(static _ => { });
}
