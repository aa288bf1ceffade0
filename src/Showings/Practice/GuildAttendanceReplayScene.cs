using Game.Board;
using Game.Board.Views;
using Game.Services.Assets;
using QvApiModels.Guild;
using QvApiModels.InGameVerifier;
using QvApiModels.Json;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Practice;

/// <summary>
/// Plays a day of the guild's puzzle again, a move at each tap, and counts as the rules do. Whoever looks for a fault compares the counts with the
/// server's.
/// </summary>
public sealed class GuildAttendanceReplayScene : Component
{
    private const string LayoutPath = "Showings/Practice/Replay";
    private const int StandDepth = -2;

    [Bind] private GameObject _boardPlace;
    [Bind] private Text _txtSeed;
    [Bind] private Text _txtRemainCount;
    [Bind] private Text _txtBlockDestroyed;
    [Bind] private Text _txtFinished;
    [Bind] private Button _btnPlay;

    private readonly QVClientPuzzleSystem _puzzle = new();
    private readonly Queue<InGameStep> _stepsToProceed = [];
    private PuzzleTurnDriver? _driver;
    private bool _isBegun;
    private bool _isMoveOpen;
    private bool _hasIncreasedChanceThisTurn;

    /// <summary>The moves that are left.</summary>
    public int RemainCount { get; private set; }

    public int DestroyCount { get; private set; }

    /// <param name="path">A file with what the server answers when a player opens the puzzle.</param>
    /// <exception cref="System.Text.Json.JsonException">The file holds something else.</exception>
    public static GuildAttendanceReplayScene Open(string path)
    {
        var day = WireJson.Read<AttendanceSeedResponse>(File.ReadAllText(path)) ?? new AttendanceSeedResponse();
        var scene = LayoutLibrary.Load(LayoutPath).Create<GuildAttendanceReplayScene>();
        scene.Begin(day);
        return scene;
    }

    protected override void OnCreated()
    {
        AtlasService.Instance.LoadIngameItemBlockAtlas();
        var root = QvPuzzleUIRoot.Create(_boardPlace);
        if (root == null) return;
        root.Depth.SetStandardDepth(StandDepth);
        _puzzle.Initialize(root.IngameParent, root.Depth);
        _driver = new PuzzleTurnDriver(_puzzle);
        _puzzle.MessageDelivery.RegistReceiver<QVMessagePacket>(OnMessageProc);
    }

    protected override void OnStarted()
    {
        // Opened as a mere layout, it has no day.
        if (!_isBegun) Begin(new AttendanceSeedResponse { Seed = 1 });
    }

    protected override void OnFrame() => _puzzle.Update();

    protected override void OnDestroyed()
    {
        _driver?.Dispose();
        _puzzle.Release();
        AtlasService.Instance.UnloadIngameItemBlockAtlas();
    }

    private void Begin(AttendanceSeedResponse day)
    {
        _isBegun = true;
        foreach (var step in day.Steps ?? []) _stepsToProceed.Enqueue(step);
        RemainCount = day.RemainCount;
        _txtSeed.Value = $"Seed : {day.Seed}";
        _puzzle.SettingIngame(GuildAttendanceRules.CreateBoard(), day.Seed);
        _driver!.StartTurn();
        Show();
    }

    /// <summary>The next move. One that the board refuses is passed over.</summary>
    [Bind]
    private void OnClick_Play()
    {
        if (!_isMoveOpen || !_stepsToProceed.TryDequeue(out var step)) return;
        if (step.CommandType is InputCommandType.SwapBlock or InputCommandType.SelectBlock) _puzzle.Repeat(step);
        Show();
    }

    private void OnMessageProc(QVMessagePacket packet)
    {
        switch (packet)
        {
            case QVMsgStartTurn:
                (_isMoveOpen, _hasIncreasedChanceThisTurn) = (true, false);
                break;
            case QVMsgExecutedUserCommandData:
                _isMoveOpen = false;
                break;
            case QVMsgUserInputSuccessSwap:
                RemainCount--;
                break;
            case QVMsgBlockDestroyInfoList destroyed:
                DestroyCount += destroyed.BlockDestroyInfos.Count;
                break;
            default:
                int earned = GuildAttendanceRules.GetEarnedMoves(packet);
                if (earned == 0 || _hasIncreasedChanceThisTurn) return;
                _hasIncreasedChanceThisTurn = true;
                RemainCount += earned;
                break;
        }

        Show();
    }

    private void Show()
    {
        _txtRemainCount.Value = $"RemainCount : {RemainCount}";
        _txtBlockDestroyed.Value = $"BlockDestroyed : {DestroyCount}";
        _txtFinished.GameObject.SetActive(_stepsToProceed.Count == 0);
        _btnPlay.GameObject.SetActive(_isMoveOpen && _stepsToProceed.Count > 0);
    }
}
