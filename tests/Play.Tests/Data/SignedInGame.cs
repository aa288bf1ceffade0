using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using Game.Battle.Flow;
using Game.Data;
using Game.Lobby;
using Game.Requests;
using Game.Services.Delivery;
using Game.Services.Network;
using Game.Settings;
using Game.Shell;
using Game.Ui.Popups;
using LocalServer;
using LocalServer.Inventory;
using QvApiModels.Auth;
using QvApiModels.Campaign;
using QvApiModels.Inventory.Private;
using QvEngine;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Storage;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Showings.Interface;
using static Tests.Shared.Play.Player;
using Aim = Tests.Shared.Play.Aim;
using ForwardClock = Tests.Shared.Play.ForwardClock;

namespace Play.Tests.Data;

/// <summary>
/// The game without a screen, signed in at a real server in the same process. Frames pass only while a test waits for something. There is one
/// game in a process, so the classes that use it are one collection and take turns.
/// </summary>
public sealed class SignedInGame : IDisposable
{

    private readonly SynchronizationContext? _usual = SynchronizationContext.Current;
    private readonly string _folder = Directory.CreateTempSubdirectory("data-test").FullName;
    private GameServer _server;
    private readonly List<string> _complaints = [];

    /// <summary>Among them are calls that failed. Without <see cref="ShowLayerAbove"/> the game has no place to say so.</summary>
    private readonly ConcurrentQueue<string> _warnings = [];

    public SignedInGame()
    {
        FrameLoop.Reset();
        MainThread.Install();
        PlayerFiles.Use(null);
        ContentPackage.Open();
        Log.Written += Note;
        _server = Get(() => StartServer(port: 0));
        (ServerLink.Host, ServerLink.PassTime) = (Task.FromResult(_server.Address), Clock.Pass);
        Get(Start);
    }

    /// <summary>The server's.</summary>
    public ForwardClock Clock { get; } = new();

    public static DataManager Data => GameService.Instance.DataManager;

    /// <summary>From now on the store on this device keeps its payments and its seal, which the server trusts.</summary>
    public void OpenStore() => PlayerFiles.Use(_folder);

    /// <summary>The server goes down and comes back at the same address, with what it has written.</summary>
    public void RestartServer() => _server = Get(async () =>
    {
        int port = new Uri(_server.Address).Port;
        await Task.Run(async () => await _server.DisposeAsync());
        return await StartServer(port);
    });

    /// <summary>Lets frames pass until the task is done.</summary>
    public T Get<T>(Func<Task<T>> start)
    {
        Task<T> task = start();
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    /// <summary>Sends a request of the game and lets frames pass until its answer has come.</summary>
    public T Ask<T>(Action<Action<T>> request)
    {
        T? answer = default;
        bool isDone = false;
        request(result => (answer, isDone) = (result, true));
        Until(() => isDone);
        return answer!;
    }

    /// <inheritdoc cref="Ask{T}"/>
    public void Ask(Action<Action> request) => Ask<bool>(done => request(() => done(true)));

    /// <summary>Puts the server's clock forward to this time, of which the game hears with its next answer.</summary>
    public void PassTo(DateTimeOffset time)
    {
        Clock.Ahead += time - Clock.GetUtcNow();
        Ask(Data.Ap.RequestInventoryAp);
    }

    /// <param name="why">What it still waits for.</param>
    public void Until(Func<bool> condition, Func<string>? why = null)
    {
        long start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            Assert.True(Stopwatch.GetElapsedTime(start) < Patience.Long, $"Nothing came. {why?.Invoke()}\n{string.Join('\n', _complaints.Concat(_warnings.TakeLast(10)))}\nOn the screen: {string.Join(" | ", Texts())}");
            FrameLoop.Step();
            ForwardClock.Follow();
            Thread.Yield();
        }
    }

    public void Tap(Button button)
    {
        FrameLoop.Step();
        Tap(button.Transform.ToWorld(button.Transform.Rect.Center));
    }

    public static void Tap(Vector2 place)
    {
        InputFeed.TouchDown(0, place);
        InputFeed.TouchUp(0, place);
        FrameLoop.Step();
        FrameLoop.Step();
    }

    /// <summary>Taps what has this name, or says this text, as soon as a finger could reach it.</summary>
    public void Tap(string what)
    {
        var aim = new Aim(what);
        Until(aim.IsSteady, () => aim.Problem);
        Tap(aim.Place);
    }

    /// <summary>Signs in and opens the lobby, with the layer above all scenes.</summary>
    public void ArriveInLobby()
    {
        Arrive();
        GameService.Instance.GameObject.KeepAcrossScenes();
        ShowLayerAbove();
        GameService.Instance.SceneController.OpenScene(SceneId.Lobby);
    }

    /// <summary>Where messages stand that no scene takes along.</summary>
    public static void ShowLayerAbove()
    {
        var above = LayoutLibrary.Load("BuiltIn/UI/GameView").Create<GameView>();
        above.GameObject.KeepAcrossScenes();
        GameService.Instance.GamePopupManager.Initialize(above);
    }

    /// <summary>What the game asks for between the title and the town, as far as it is kept here.</summary>
    public void Arrive()
    {
        // The runner has put its own context in place for the test, and would wait for ever for what still runs when the frames have stopped.
        MainThread.Install();
        var (network, data) = (GameService.Instance.NetworkHandler, Data);
        Preferences.SetInt(LobbyScene.NoticeKey, 1);
        Ask(data.ContentUnlock.RequestContentsInfoAsync);
        data.User.SetProfile(Ask<QvApiModels.Member.MemberLobbyResponse>(network.Member.GetLobbyAsync).Profile!);
        Ask(data.User.OnReqGetAchievementList);
        if (Ask<QvApiModels.Campaign.StageResponse>(network.Campaign.GetCurrentClearedStageAsync).CurrentClearedStage is { } stage) data.Campaign.UpdateCampaignStage(stage);
        data.Inventory.SetInventoryCurrencies(Ask<QvApiModels.Inventory.CurrencyResponse>(network.Inventory.CurrencyListAsync).Currencies);
        data.Inventory.SetInventoryItems(Ask<QvApiModels.Inventory.ListResponse>(network.Inventory.ListAsync).Items);
        Ask(data.Hero.SetFateBuffListAsync);
        data.Hero.OnInitialize();
        data.Hero.SetResponse(Ask<QvApiModels.Hero.ListWithCostumeResponse>(network.Hero.ListWithCostumeAsync));
        Ask(data.Ap.RequestInventoryAp);
        data.Helper.OnInitialize();
        data.Helper.SetAllHelperResponse(Ask<QvApiModels.Helper.AllHelperResponse>(network.Helper.GetAllHelperAsync));
        Ask(data.Tavern.RequestGachaListAsync);
        data.SortDropdown.OnInitialize();
        data.Badge.SetDatas();
    }

    /// <summary>Puts money into the player's purse at the server, which the game has to ask for.</summary>
    internal void GiveCurrency(int currencyId, long count) => Arrange(player => player.Grant(TransactionReason.Test, Goods.Currency(currencyId, count)));

    /// <summary>Puts items into the player's bag at the server, which the game has to ask for.</summary>
    internal void Give(int itemId, int count) => Arrange(player => player.Grant(TransactionReason.Test, Goods.Item(itemId, count)));

    /// <summary>Changes something about the player at the server, which the game has to ask for.</summary>
    internal void Arrange(Action<Player> change) => _server.Realm.Run(call =>
    {
        change(call.FindPlayer(Data.User.UserId)!);
        return true;
    });

    /// <summary>A scene with layers, for the game that is signed in already.</summary>
    public ScenePopupManager OpenStage()
    {
        var game = GameService.Instance;
        var stage = InterfaceStage.Create();
        stage.OnInitialize();
        game.SceneController.OnInitialize(stage);
        game.PageManager.OnInitialize(stage);
        game.PopupManager.OnInitialize(stage);
        game.LoadingNotifyManager.OnInitialize(stage);
        game.AtlasService.Tables = game.MetaTableManager;
        game.AtlasService.LoadCommonAtlas();
        return game.PopupManager;
    }

    /// <summary>Plays a stage with the strongest heroes.</summary>
    public StageClearResponse Win(int stage)
    {
        var (network, heroes) = (GameService.Instance.NetworkHandler.Campaign, Data.Hero);
        var troop = heroes.GetHighestPowers(5).Powers.Keys.Select(slot => heroes.GetHeroInventoryUnit(slot)!).ToList();
        var deck = new Deck { HeroIds = troop.ConvertAll(hero => hero.Id) };
        Ask<StagePrepareResponse>(done => network.PrepareStageAsync(deck, troop.ConvertAll(hero => hero.UnitMetaId), stage, NetworkHandler.TransactionId, done));
        Clock.Pass(TimeSpan.FromMinutes(1));
        return Ask<StageClearResponse>(done => network.ClearStageAsync(deck, stage, NetworkHandler.TransactionId, done, null));
    }

    /// <summary>Starts the next battle from the lobby, and lets it play by itself.</summary>
    public IngameStageManager OpenBattle(GameMode mode)
    {
        var scenes = GameService.Instance.SceneController;
        LeaveBattle();
        Data.GameMode.SetGameMode(mode);
        scenes.OpenScene(SceneId.Ingame);
        Until(() => scenes.GetCurScene() is IngameScene { StageManager: { Ended: false } } && !scenes.IsBusy);
        var battle = ((IngameScene)scenes.GetCurScene()!).StageManager!;
        battle.AutoPlay = AutoPlayMode.Full;
        return battle;
    }

    /// <summary>Back to the lobby, if there is a battle, whether it is over or not.</summary>
    public void LeaveBattle()
    {
        var scenes = GameService.Instance.SceneController;
        Until(() => !scenes.IsBusy);
        if (scenes.GetCurScene() is not IngameScene) return;
        scenes.OpenScene(SceneId.Lobby);
        Until(() => scenes.GetCurScene()?.GetId() == SceneId.Lobby && !scenes.IsBusy);
    }

    public void Dispose()
    {
        GameService.Instance.NetworkHandler.Release();
        Log.Written -= Note;
        FrameLoop.Reset();
        PlayerFiles.Use(null);
        (ServerLink.Host, ServerLink.PassTime) = (null, null);
        Task stopping = Task.Run(async () => await _server.DisposeAsync());
        SpinWait.SpinUntil(() => stopping.IsCompleted);
        SynchronizationContext.SetSynchronizationContext(_usual);
        Patience.Delete(_folder);
        Assert.True(_complaints.Count == 0, string.Join("\n", _complaints));
    }

    private Task<GameServer> StartServer(int port) => Task.Run(async () =>
    {
        GameServer server = await GameServer.StartAsync(new ServerOptions
        {
            DatabaseFile = Path.Combine(_folder, "players.db"),
            PackageFolder = ContentPackage.Folder,
            Port = port,
            Clock = Clock,
            StoreKeyFile = Path.Combine(_folder, "store.pub"),
            LogError = fault => Note(LogLevel.Error, fault),
        });
        QvSdk.DoorKey.Keep(server.Address, server.Key!);
        return server;
    });

    private static async Task<bool> Start()
    {
        var game = GameService.Instance;
        game.BuildConfig.OnInitialize();
        game.PlatformService.OnInitialize();
        game.CDNConfig.Read(await Downloads.GetText(await ServerLink.ConfigurationUrl(), CancellationToken.None));
        Assert.True(game.CDNConfig.InGameLog);
        game.DataManager.OnInitilize();
        game.UserLevelupNotify.OnInitialize();
        game.RepeatBattleService.OnInitialize();
        await game.MetaTableManager.LoadAsyncForOnlyInGame();
        game.NetworkHandler.OnInitialize();

        // A busy machine may be late with an answer. What gets none at all is a warning before the test gives up.
        game.NetworkHandler.Client!.Impl.Timeout = Patience.Long / 2;
        await game.NetworkHandler.Client.Auth.LoginAsync("newcomer", StoreType.Android, "1.0.0", 0, "{}");
        game.DataManager.User.User = (await game.NetworkHandler.Client.Member.RegisterAsync("Newcomer", 0)).User;
        return true;
    }

    private void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Warning) _warnings.Enqueue(line);

        // A picture, or the list of them, that was on its way when the test before ended finds its folder gone.
        bool isFromBefore = line.Contains("DownloadTexture", StringComparison.Ordinal) || line.EndsWith(".png", StringComparison.Ordinal) || line.EndsWith("_md5list.txt", StringComparison.Ordinal);
        if (level != LogLevel.Error || isFromBefore) return;
        lock (_complaints) _complaints.Add(line);
    }
}
