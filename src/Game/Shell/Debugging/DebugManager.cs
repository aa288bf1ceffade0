using System.Text.Json;
using QvEngine;
using QvEngine.Input;
using QvEngine.Storage;

namespace Game.Shell.Debugging;

/// <summary>
/// The developers' console: keeps what the log says up to the first error, which is what led there, and sends every error to the crash
/// reports. On developers' servers a long swipe to the left opens it.
/// </summary>
public sealed class DebugManager : Component
{
    /// <summary>How many messages of each kind are kept, and how many rows the console has.</summary>
    public const int MaxLogCnt = 50;

    /// <summary>A game that runs for days without an error must not fill the memory with its log.</summary>
    private const int MaxTotalCnt = 1000;

    private const float OpeningSwipe = -700;
    private const string ExportName = "qvlog.json";

    /// <summary>Set while a line is taken in. What goes wrong there is a line of the log, too.</summary>
    [ThreadStatic]
    private static bool _isReceiving;

    /// <summary>Lines come from all threads, so whoever touches these holds the lock on <see cref="_totalLogs"/>.</summary>
    private readonly Queue<DebugData> _totalLogs = new();
    private readonly Queue<DebugData>[] _logs = [new(), new(), new()];
    private readonly Queue<DebugData> _unseen = new();

    private DebugView? _view;
    private float _gesDelta;

    /// <summary>Whether every blow takes all the health that is left.</summary>
    public bool IsOnCheatDmgMax => CanOpen && _view != null && _view.IsOnCheatDmgMaxToggle;

    /// <summary>Whether every blow takes one point.</summary>
    public bool IsOnCheatDmgMin => CanOpen && _view != null && _view.IsOnCheatDmgMinToggle;

    /// <summary>Whether every blow misses.</summary>
    public bool IsOnCheatDodge => CanOpen && _view != null && _view.IsOnCheatDodgeToggle;

    private static bool CanOpen => GameService.Instance.CDNConfig.IsDebugView;

    /// <summary>Begins to record anew. The game starts again after each restart, but listens to the log once.</summary>
    public void OnInitialize(IScene scene)
    {
        TakeView(scene);
        Forget(QVDebugType.Total);
        Log.Written -= OnMessageReceived;
        Log.Written += OnMessageReceived;
    }

    /// <summary>Errors stay from scene to scene.</summary>
    public void OnSceneChange(IScene scene)
    {
        TakeView(scene);
        Forget(QVDebugType.Log);
        Forget(QVDebugType.Warning);
    }

    /// <summary>Shows an error that somebody has dealt with, as if it stood in the log.</summary>
    public void AddException(Exception e) => AddLog(new DebugData(QVDebugType.Error, e.Message, e.ToString()));

    /// <summary>Whether messages of this kind are kept by themselves.</summary>
    public bool ContainsKey(QVDebugType type) => (int)type < _logs.Length;

    protected override void OnFrame()
    {
        if (_view != null && _view.IsOpen) ShowNews(_view);
        if (InputState.Touches.Length > 0 && CanOpen) FollowSwipe(InputState.Touches[0]);
    }

    protected override void OnDestroyed() => Log.Written -= OnMessageReceived;

    /// <summary>The messages of a tab, oldest first.</summary>
    internal DebugData[] Read(QVDebugType type)
    {
        lock (_totalLogs) return [.. type == QVDebugType.Total ? _totalLogs : _logs[(int)type]];
    }

    /// <summary>The same for a list that is about to show them: they are no news any more.</summary>
    internal DebugData[] ReadForView(QVDebugType type)
    {
        lock (_totalLogs) _unseen.Clear();
        return Read(type);
    }

    /// <summary>Writes all messages into a file of the player's folder, and says where.</summary>
    internal void ExtractLog()
    {
        if (!PlayerFiles.Write(ExportName, JsonSerializer.Serialize(Read(QVDebugType.Total)))) return;
        GameService.Instance.ToastManager.ShowSystemMsg($"log path : {PlayerFiles.PathOf(ExportName)}", 3, 0.1f, 0.3f);
    }

    private void TakeView(IScene scene)
    {
        _view = scene.GetDebugView();
        if (_view != null) _view.OnInitialize(this);
    }

    private void Forget(QVDebugType type)
    {
        lock (_totalLogs)
        {
            _unseen.Clear();
            if (type != QVDebugType.Total)
            {
                _logs[(int)type].Clear();
                return;
            }

            _totalLogs.Clear();
            foreach (var logs in _logs) logs.Clear();
        }
    }

    private void OnMessageReceived(LogLevel level, string line)
    {
        if (_isReceiving) return;
        _isReceiving = true;
        try
        {
            var data = DebugData.Of(level switch { LogLevel.Error => QVDebugType.Error, LogLevel.Warning => QVDebugType.Warning, _ => QVDebugType.Log }, line);
            if (data.Type == QVDebugType.Error) GameService.Instance.PlatformService.CrashlyticsLog($"{data.String} - {data.StackTrace}");
            AddLog(data);
        }
        catch (Exception fault)
        {
            // Whoever wrote the line has nothing to do with it.
            Log.Error(nameof(DebugManager), fault);
        }
        finally
        {
            _isReceiving = false;
        }
    }

    private void AddLog(DebugData data)
    {
        lock (_totalLogs)
        {
            if (_logs[(int)QVDebugType.Error].Count > 0) return;
            Append(_logs[(int)data.Type], data, MaxLogCnt);
            Append(_totalLogs, data, MaxTotalCnt);
            Append(_unseen, data, MaxLogCnt);
        }

        static void Append(Queue<DebugData> logs, DebugData data, int most)
        {
            if (logs.Count >= most) logs.Dequeue();
            logs.Enqueue(data);
        }
    }

    /// <summary>The console is open: what comes in is seen at its lower end, whatever tab is chosen.</summary>
    private void ShowNews(DebugView view)
    {
        DebugData[] news;
        lock (_totalLogs)
        {
            if (_unseen.Count == 0) return;
            news = [.. _unseen];
            _unseen.Clear();
        }

        foreach (var data in news) view.AddLog(data);
    }

    private void FollowSwipe(Touch touch)
    {
        if (touch.Began) _gesDelta = 0;
        _gesDelta += touch.Delta.X;
        if (!touch.Ended) return;
        if (_gesDelta < OpeningSwipe && _view != null) _view.SetActive(true);
        _gesDelta = 0;
    }
}
