using System.Diagnostics;
using Game.Features.Campaign;
using Game.Lobby;
using Game.Shell;
using Game.Shell.Start;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Platform;
using QvEngine.Routines;
using Showings;
using Tests.Shared.Play;

namespace Bench;

/// <summary>Leads from the start of the program to the town and through it, in the game's own window and loop, and reports what that takes.</summary>
internal sealed class Tour : Component
{
    /// <summary>The two ways: from the first film through the places of the lobby, and from the title through all that people use.</summary>
    public const string Film = "film", Pages = "pages";

    public const string Card = "card", First = "first time", Second = "second time";

    private const int FramesToLook = 25, FramesBetween = 10, FramesToArrive = 60, MoreRounds = 5;

    private static readonly (string Name, Action<LobbyScene> Open)[] Places =
    [
        ("town", static lobby => lobby.OnSelectTerritory(true, null)),
        ("outside", static lobby => lobby.OnSelectOutside(true)),
        ("road", static lobby => lobby.OnSelectCampaign(true)),
        ("heroes", static lobby => lobby.OnSelectHeroes()),
        ("chat", static lobby => lobby.OnSelectCommunity()),
    ];

    private static readonly (string Name, Action<LobbyScene> Open)[] All =
    [
        .. Places,
        ("hero", static lobby => _ = lobby.Enter(() => lobby.Heroes.ShowHeroDetail(0))),
        ("stage", static _ => ContentBase.OfScene<CampaignStageInfoContent>().OnStartContent()),
        ("troop", static _ =>
        {
            ContentBase.OfScene<CampaignStageInfoContent>().OnStartContent();
            ContentBase.OfScene<CampaignStageInfoContent>().OnChallenge();
        }),
        ("bag", static lobby => lobby.OnSelectInventory()),
        ("mail", static lobby => lobby.OnSelectMail()),
        ("missions", static lobby => lobby.OnSelectSeasonPass()),
        ("events", static lobby => _ = lobby.OnSelectEvent()),
        ("news", static lobby => lobby.OnSelectNotice(0)),
        ("settings", static lobby => lobby.OnOpenSetting()),
        ("profile", static lobby => lobby.OnOpenUserSetup()),
        ("rankings", static lobby => lobby.Territory.OnSelectRankingBoard()),
        ("library", static lobby => lobby.Territory.OnSelectLibrary()),
        ("deals", Follow(LobbyScene.Inv_PackageShopBuyDia)),
        ("shop", Follow(LobbyScene.Inv_ShopNormal)),
        ("tavern", Follow(LobbyScene.Inv_SummonLobby)),
        ("legends", Follow(LobbyScene.Inv_MoveLegendGacha)),
        ("guild", Follow(LobbyScene.Inv_GuildLobby)),
        ("expeditions", Follow(LobbyScene.Inv_ExpeditionLobby)),
        ("tower", Follow(LobbyScene.Inv_TowerLobby)),
        ("league", Follow(LobbyScene.Inv_LeagueWarLobby)),
        ("islands", Follow(LobbyScene.Inv_SkyIslandLobby)),
    ];

    private long _lastFrame = Stopwatch.GetTimestamp();
    private double _longestFrame;

    public string Way { get; set; } = Pages;

    /// <inheritdoc />
    protected internal override void OnStarted() => _ = Lead();

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        long now = Stopwatch.GetTimestamp();
        _longestFrame = Math.Max(_longestFrame, Stopwatch.GetElapsedTime(_lastFrame, now).TotalMilliseconds);
        _lastFrame = now;
    }

    private static Action<LobbyScene> Follow(string shortCut) => lobby => lobby.InvokeShortCut(shortCut, null);

    /// <param name="line">Of what the system knows of the program.</param>
    private static double ReadMemory(string line) =>
        double.Parse(File.ReadLines("/proc/self/status").First(text => text.StartsWith(line, StringComparison.Ordinal)).AsSpan(line.Length).TrimEnd(" kB")) / 1024;

    private async Task Lead()
    {
        try
        {
            await Wait.Until(static () => GameService.Instance.SceneController is { IsBusy: false } scenes && scenes.GetCurScene() is IntroScene);
            using var program = Process.GetCurrentProcess();
            double start = (DateTime.Now - program.StartTime).TotalSeconds;
            WindowBench.Report(TextureMemory.IsOnCard ? 1 : 0, Card);
            if (Way == Film) await GoRound();
            else await LookAtAll(start);
            GameLoop.End();
        }
        catch (Exception fault)
        {
            Console.WriteLine(fault);
            Environment.Exit(1);
        }
    }

    private async Task GoRound()
    {
        WindowBench.Report(ReadMemory("VmHWM:"), "MB, the most during the first film");
        WindowBench.Report(ReadMemory("VmRSS:"), "MB after it");
        await EnterTown();
        for (int round = 0; round <= MoreRounds; round++)
        {
            foreach (var (_, open) in Places) await Open(open);
            if (round == 0) WindowBench.Report(ReadMemory("VmRSS:"), "MB after a round through the tabs");
        }

        WindowBench.Report(ReadMemory("VmRSS:"), $"MB after {MoreRounds} more");
    }

    private async Task LookAtAll(double start)
    {
        WindowBench.Report(start, "s from the start to the title");
        WindowBench.Report(await EnterTown(), "s from the touch on it to the town");
        foreach (string time in (string[])[First, Second])
            foreach (var (name, open) in All) WindowBench.Report(await Open(open), $"{time} {name}");
    }

    private static async Task<double> EnterTown()
    {
        await Wait.Until(static () => ScreenSearch.Find("Tap to begin", out _) != null);
        InputFeed.TouchDown(0, default);
        InputFeed.TouchUp(0, default);
        long start = Stopwatch.GetTimestamp();
        await Wait.Until(static () => Player.IsInTown);
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        await Wait.Frames(FramesToArrive);

        // Nobody touches the screen any more, and the game would take that for sleep and hardly draw.
        GameService.Instance.EchoScreenManager.SetCheck(false);
        return seconds;
    }

    /// <summary>The longest time from one frame to the next, until all is there.</summary>
    private async Task<double> Open(Action<LobbyScene> open)
    {
        var game = GameService.Instance;
        var lobby = game.SceneController.LobbyScene!;
        TownStage.SkipLesson();
        game.PopupManager.CloseAll();
        await Wait.Frames(FramesBetween);
        _longestFrame = 0;
        open(lobby);

        // A shortcut begins in the next frame.
        await Wait.Frames(2);
        await Wait.Until(() => !lobby.IsEntering && !game.PageManager.IsLoading);
        await Wait.Frames(FramesToLook);
        if (Player.Story != null) throw new InvalidOperationException("A story lies over the page, which is not drawn.");
        return _longestFrame;
    }
}
