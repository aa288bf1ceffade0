using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameProcessor;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.Puzzle;

/// <summary>A puzzle without a screen that drives itself as a battle does: every end of a phase is answered with the next phase.</summary>
internal sealed class PuzzlePlayer : QVPuzzleSystem, QVMessageReceiverObject
{
    /// <summary>Updates that a turn may take. Real ones take some twenty.</summary>
    private const int MaxUpdatesPerTurn = 5000;

    private const float SecondsUntilHint = 4;

    /// <summary>A slow presentation is busy in two of three frames.</summary>
    private const int FramesUntilHint = 3;

    private readonly HeadlessPuzzleClock _clock;
    private readonly HintRecorder _hint;
    private bool _hasTurnBlocksRun;
    private bool _haveButterfliesRun;
    private bool _hasReplicationRun;
    private bool _isSkillRunning;

    public PuzzlePlayer(bool isSlow = false)
        : this(new HeadlessPuzzleClock(), new HintRecorder(isSlow), [])
    {
    }

    private PuzzlePlayer(HeadlessPuzzleClock clock, HintRecorder hint, List<string> errors)
        : base(clock, hint, errors.Add)
    {
        _clock = clock;
        _hint = hint;
        Errors = errors;
        for (var type = MsgType.UserInputSuccessSwap; type <= MsgType.EndSameExtBlocksAllDestroy; type++) RegistReceiver((int)type);
    }

    public List<string> Errors { get; }

    /// <summary>Gets every message, before the player answers it.</summary>
    public Action<QVMessagePacket>? Received { get; set; }

    public bool IsTurnOver { get; private set; }

    /// <summary>The puzzle said that no move is left and none can be made.</summary>
    public bool IsLost { get; private set; }

    public int DestroyedBlocks { get; private set; }

    /// <summary>The moves of this game, as the server gets them.</summary>
    public List<InGameStep> Steps { get; private set; } = [];

    public bool IsWaitingForInput =>
        Get_Current_Processor() is QvPuzzleProcessorInputIdle { IsEndProcess: false } && GetCurrentQueueInfo().Length == 0;

    protected override void ResetInfoAll()
    {
        base.ResetInfoAll();
        IsLost = false;
        DestroyedBlocks = 0;
        Steps = [];
        _isSkillRunning = false;
    }

    public void BeginTurn()
    {
        IsTurnOver = false;
        _hasTurnBlocksRun = false;
        _haveButterfliesRun = false;
        _hasReplicationRun = false;
        StartTurn();
        UpdateUntil(() => IsWaitingForInput);
    }

    /// <summary>A hero's skill before the player's move. What it brings together is resolved, and then the player goes on.</summary>
    public void UseSkill(Action skill)
    {
        _isSkillRunning = true;
        skill();
        UpdateUntil(() => IsWaitingForInput);
    }

    /// <summary>Makes the move that the puzzle hints at. False when it knows none.</summary>
    public bool PlayHint()
    {
        _hint.HasHint = false;
        _clock.Time += SecondsUntilHint;
        for (int i = 0; i < FramesUntilHint && !_hint.HasHint; i++) Update();
        while (_hint.IsBlockDirecting()) Update();
        if (!_hint.HasHint) return false;
        uint source = Board.GetBlock(_hint.Source)!.GetID();
        if (_hint.Source == _hint.Target) InputProcessor.SelectBlock(source);
        else InputProcessor.ProcessInputSwap(source, Board.GetBlock(_hint.Target)!.GetID());
        return true;
    }

    /// <summary>One turn with the move that the puzzle hints at.</summary>
    public void PlayTurn()
    {
        BeginTurn();
        if (!PlayHint()) throw new InvalidOperationException("The puzzle hints at no move.");
        FinishTurn();
    }

    public void FinishTurn() => UpdateUntil(() => IsTurnOver);

    /// <summary>Taps a block and drags it over another one. Once the turn has its move, that must change nothing.</summary>
    public void Touch(uint blockId, uint otherBlockId)
    {
        PlayerInputController.SelectBlock(blockId);
        PlayerInputController.SetSwapSrcID(blockId);
        PlayerInputController.Swap(otherBlockId);
    }

    public void UpdateUntil(Func<bool> isReached)
    {
        for (int i = 0; !isReached(); i++)
        {
            if (i == MaxUpdatesPerTurn) throw new InvalidOperationException($"The puzzle does not get out of {Get_Current_Processor()?.PuzzleProcessorType}.");
            Update();
            if (!IsWaitingForInput) _clock.Time += 1;
        }
    }

    public void OnMessageProc(QVMessagePacket packet)
    {
        Received?.Invoke(packet);
        switch (packet)
        {
            case QVMsgEndMatchBlocks { IsSuccessMatch: false } when _isSkillRunning:
                _isSkillRunning = false;
                ShuffleIfNeeded();
                AddUserInputIdleProcess();
                break;

            case QVMsgEndMatchBlocks { IsSuccessMatch: false }:
                if (GetTopRechedDestroyPossibleBlockCount() > 0) StartDestroyTopRechedBlockProcess();
                else StartNextGimmickPhase();
                break;

            case QVMsgEndBlockTurnProcess { DestroyedBlockCount: 0 }:
                StartNextGimmickPhase();
                break;

            case QVMsgEndMatchBlocks or QVMsgEndBlockTurnProcess or QVMsgEndTopReachedBlockDestroyProcess
                or QVMsgEndSameColorBlocksDestroy or QVMsgEndSameExtBlocksAllDestroy or QVMsgEndSpecialBlocksDestroy:
                FullstepdownBlocks();
                break;

            case QVMsgUserInputSuccessSwap or QVMsgUserInputSuccessSkill or QVMsgEndFullstepDownBlocks or QVMsgEndMakeSpecialBlocks
                or QVMsgEndButterflyBlockMoveProcess or QVMsgEndForceShuffle:
                MatchBlocks();
                break;

            case QVMsgEndReplicateBlockProcess:
                EndTurn();
                break;

            case QVMsgSuccessEndTurn:
                IsTurnOver = true;
                break;

            case QVMsgNotFoundMatchPossible:
                IsLost = true;
                break;

            case QVMsgExecutedUserCommandData command:
                Steps.Add(new InGameStep { CommandType = (InputCommandType)command.CommandType, Value1 = command.Value1, Value2 = command.Value2 });
                break;

            case QVMsgBlockDestroyInfoList destroyed:
                DestroyedBlocks += destroyed.BlockDestroyInfos.Count;
                break;
        }
    }

    /// <summary>Each gimmick phase runs once in a turn, and only when the board has blocks for it.</summary>
    private void StartNextGimmickPhase()
    {
        if (!_hasTurnBlocksRun && GetUseTurnBlockCount() > 0)
        {
            _hasTurnBlocksRun = true;
            StartBlockTurnProcess();
        }
        else if (!_haveButterfliesRun && GetButterFlyBlockCount() > 0)
        {
            _haveButterfliesRun = true;
            StartButterflyMoveProcess();
        }
        else if (!_hasReplicationRun && GetReplicapableBlockCount() > 0)
        {
            _hasReplicationRun = true;
            StartReplicateProcess();
        }
        else
        {
            EndTurn();
        }
    }

    public void RegistReceiver(int msgType) => MessageDelivery.RegistReceiver(msgType, this);

    public void UnregistReceiver(int msgType) => MessageDelivery.UnregistReceiver(msgType, this);
}
