using Game.Battle.Skills;
using Game.Board;
using Game.Board.Views;
using Game.Board.Views.Objects;
using Game.Shell;
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;
using QvEngine.Layouts;

namespace Game.Features.Guilds;

/// <content>
/// The board. It goes by the same rules as the replay at the server: a move costs a chance, and the first special block or merge of a turn
/// earns some back.
/// </content>
public sealed partial class GuildAttendanceView
{
    /// <summary>Below the page's own things and the popups, above the house.</summary>
    private const int StandDepth = -200;

    /// <summary>Updates for the earlier moves of a day. A turn takes about fifteen.</summary>
    private const int LongestReplay = 10_000;

    [Bind] private QvPuzzleUIRoot _uiRoot;

    private readonly Queue<InGameStep> _replaySteps = [];
    private QVClientPuzzleSystem? _gameSystem;
    private PuzzleTurnDriver? _driver;
    private Action? _resolveMove;
    private bool _isReplayMode;
    private bool _hasIncreasedChanceThisTurn;

    /// <summary>The board of this visit. Null when nobody plays.</summary>
    public QVClientPuzzleSystem? Board => _gameSystem;

    protected override void OnLateFrame() => _gameSystem?.Update();

    protected override void OnDestroyed() => DestroyPuzzle();

    private void InitPuzzle(uint seed)
    {
        DestroyPuzzle();
        AtlasService.LoadIngameItemBlockAtlas();
        QvUIBlockObjectBlockBase.SetSymbolDarknessData(DataManager.SettingBlockDataManager.SettingBlockData);
        _uiRoot.RootCanvas.SortingOrder = StandDepth;
        _uiRoot.Depth.SetStandardDepth(StandDepth);
        var system = _gameSystem = new QVClientPuzzleSystem();
        system.Initialize(_uiRoot.IngameParent, _uiRoot.Depth);
        system.SettingIngame(GuildAttendanceRules.CreateBoard(), seed);
        system.InitializeDepth(_uiRoot.Depth);
        _driver = new PuzzleTurnDriver(system) { AfterMove = OnMoved, AfterTurn = OnTurnEnded };
        system.MessageDelivery.RegistReceiver<QVMessagePacket>(OnMessageProc);
    }

    private void DestroyPuzzle()
    {
        if (_gameSystem == null) return;
        _driver?.Dispose();
        _gameSystem.Release();
        (_gameSystem, _driver, _resolveMove, _isReplayMode) = (null, null, null, false);
        AtlasService.UnloadIngameItemBlockAtlas();
    }

    /// <summary>Puts the day's earlier moves on the board again, before the player sees it.</summary>
    private void ProcessReplayAll(IReadOnlyList<InGameStep> steps)
    {
        if (steps.Count == 0) return;
        _replaySteps.Clear();
        foreach (var step in steps) _replaySteps.Enqueue(step);
        var (system, render) = (_gameSystem!, _gameSystem!.ClientRenderProcess);
        _isReplayMode = true;
        render.SetIgnoreRenderDirect(true);
        _driver!.StartTurn();
        for (int i = 0; _isReplayMode && i < LongestReplay; i++) system.UpdateAtOnce();

        if (_isReplayMode) GameService.Instance.PlatformService.CrashlyticsLogException("GuildAttendance Error : Replay Step Failled Please Check");
        _isReplayMode = false;
        render.SetIgnoreRenderDirect(false);
        render.ClearRenderBlockAll();
        render.ResetInfo();
        render.SettingRenderBlockList();
    }

    private void OnMoved(Action goOn)
    {
        if (!_isReplayMode)
        {
            _resolveMove = goOn;
            return;
        }

        _content.ViewData.IncreaseRemainCount(-1);
        goOn();
    }

    private void OnTurnEnded(Action goOn)
    {
        if (_isReplayMode)
        {
            // The next turn is the player's, and begins when the board is seen.
            if (_replaySteps.Count == 0) _isReplayMode = false;
            else goOn();
            return;
        }

        _shownBlocks = _content.ViewData.DestroyBlocks;
        ShowCounts();
        RefreshRewardScroll();
        _content.CheckData();
        if (_content.ViewData.RemainCount > 0)
        {
            goOn();
            return;
        }

        _content.ViewData.SetGameComplete();
        _ = Finish(_visit);
    }

    private void OnMessageProc(QVMessagePacket packet)
    {
        switch (packet)
        {
            case QVMsgStartTurn:
                _hasIncreasedChanceThisTurn = false;
                if (_isReplayMode) DoReplayStep();
                break;
            case QVMsgExecutedUserCommandData command when !_isReplayMode:
                Send(command);
                break;
            case QVMsgBlockDestroyInfoList destroyed:
                _content.ViewData.IncreaseDestroyBlockCount(destroyed.BlockDestroyInfos.Count);
                if (!_isReplayMode) ShowDestroyed(destroyed.BlockDestroyInfos);
                break;
            case QVMsgEndMergeBlock merge:
                IncreaseChance(GuildAttendanceRules.GetEarnedMoves(merge), merge.CoordX, merge.CoordY);
                break;
            case QVMsgOnMakeSpecialBlock made:
                IncreaseChance(GuildAttendanceRules.GetEarnedMoves(made), made.Coordinate.x, made.Coordinate.y);
                break;
        }
    }

    private void DoReplayStep()
    {
        // A move that the board refuses ends the replay: the check afterwards notes the difference.
        if (_replaySteps.TryDequeue(out var step) && !_gameSystem!.Repeat(step)) _isReplayMode = false;
    }

    /// <summary>The blocks wait until the server has taken the move. A board that is gone by then is left alone.</summary>
    private void Send(QVMsgExecutedUserCommandData command)
    {
        int visit = _visit;
        _content.SendGuildAttendMarkPuzzleStep(IngameUtil.ToIngameStep(command), () =>
        {
            if (visit != _visit) return;
            _content.ViewData.IncreaseRemainCount(-1);
            ShowCounts();
            var resolve = _resolveMove;
            _resolveMove = null;
            resolve?.Invoke();
        });
    }

    private void IncreaseChance(int amount, int x, int y)
    {
        if (amount == 0 || _hasIncreasedChanceThisTurn) return;
        _hasIncreasedChanceThisTurn = true;
        _content.ViewData.IncreaseRemainCount(amount);
        if (_isReplayMode) return;
        ShowAddedChanceIcon(_gameSystem!.GetBlockCoordPos(x, y), amount);
        ShowCounts();
    }
}
