using Game.Shell;
using QvSdk;

namespace Game.Requests;

/// <summary>Owns the line to the game server and one request object for each feature. All of them are made anew at each login.</summary>
public sealed partial class NetworkHandler
{
    /// <summary>Hears of every failure that the player is told of.</summary>
    public event Action<Exception>? OnNetworkExceptionAction;

    /// <summary>Tells a battle that it must wait for the server, and when it need not any more.</summary>
    public event Action<bool>? NetworkingChanged;

    /// <summary>The push line is back after it was lost.</summary>
    public event Action? PushLineReturned;

    private readonly HashSet<ServerWait> _waits = [];
    private TaskCompletionSource _released = NewRelease();

    /// <summary>Null before the login. Never keep it: a restart makes another.</summary>
    public QvClient? Client { get; private set; }

    public Notification? Notification { get; private set; }

    /// <summary>An id for something that the player does. Each retry sends the same one.</summary>
    public static string TransactionId => Guid.NewGuid().ToString();

    /// <summary>Completes when the line is let go, for whoever waits for what the player does about a failure.</summary>
    internal Task Released => _released.Task;

    /// <summary>Whether what is asked for now is only looked after.</summary>
    internal bool IsInBackground { get; private set; }

    /// <summary>Set by whoever can go on without an answer over which the server breaks down: they hear of it in place of the player.</summary>
    internal Action? BrokeDown { get; set; }

    /// <summary>How often the player has changed something at the server.</summary>
    internal int Deeds { get; set; }

    /// <summary>
    /// Asks for what a screen likes to know, without anybody waiting for it: the player's hands stay free, and a failure is passed over. It
    /// counts for what the answers ask for in turn.
    /// </summary>
    public void InBackground(Action ask)
    {
        bool before = IsInBackground;
        IsInBackground = true;
        try
        {
            ask();
        }
        finally
        {
            IsInBackground = before;
        }
    }

    /// <summary>The same for whoever goes on when it has ended, in whatever way.</summary>
    public TTask InBackgroundAsync<TTask>(Func<TTask> ask)
        where TTask : Task
    {
        TTask? asking = null;
        InBackground(() => asking = ask());
        return asking!;
    }

    /// <summary>The same for a page that opens without it as well, but not before the answer: the player waits, and a failure is passed over.</summary>
    public async Task Await(Func<Task> ask)
    {
        var wait = BeginWait();
        OnNetworkExceptionAction += LetGo;
        try
        {
            await InBackgroundAsync(ask);
        }
        finally
        {
            OnNetworkExceptionAction -= LetGo;
            wait.Dispose();
        }

        // An answer may lead to another question, and whoever is told that this one failed needs their hands.
        void LetGo(Exception fault) => wait.Dispose();
    }

    /// <summary>Connects the game with the server that was chosen for the player.</summary>
    public void OnInitialize()
    {
        Release();
        var server = GameService.Instance.CDNConfig.GetServerInfo() ?? throw new InvalidOperationException("The configuration is not loaded yet.");

        // Every address and answer is for developers alone, who read them in the console.
        var level = GameService.Instance.CDNConfig.IsDevServer ? LogLevel.TRACE : LogLevel.WARN;
        Client = new QvClient(server.Domain, server.Chat, server.Storage, new PushLineWatch(() => PushLineReturned?.Invoke()), level);
        Notification = Client.Notification;
        MakeRequests(Client);
    }

    /// <summary>Lets go of the line. What still waits for an answer ends without one, so that none reaches a game that has started again.</summary>
    public void Release()
    {
        if (Notification is { } line) _ = line.StopAsync();
        (Client, Notification) = (null, null);
        _released.TrySetResult();
        _released = NewRelease();
        NetworkUtil.ClearDupl();
        _waits.Clear();
        ShowWaiting(false);
    }

    /// <summary>Whoever waited goes on in a later frame, not in the middle of the restart.</summary>
    private static TaskCompletionSource NewRelease() => new(TaskCreationOptions.RunContinuationsAsynchronously);

    internal void Report(Exception failure) => OnNetworkExceptionAction?.Invoke(failure);

    /// <summary>Keeps the player's hands still until the result is disposed, with a sign when that takes long. Of several at once, the last one frees them.</summary>
    internal ServerWait BeginWait()
    {
        var wait = new ServerWait(this);
        _waits.Add(wait);
        ShowWaiting(true);
        return wait;
    }

    internal void EndWait(ServerWait wait)
    {
        if (_waits.Remove(wait) && _waits.Count == 0) ShowWaiting(false);
    }

    private void ShowWaiting(bool isWaiting)
    {
        const float SecondsUntilSign = 1;
        var sign = GameService.Instance.LoadingNotifyManager;
        if (isWaiting) sign.Show(SecondsUntilSign);
        else sign.Hide();
        NetworkingChanged?.Invoke(isWaiting);
    }
}
