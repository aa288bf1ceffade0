using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Tests.Shared;

/// <summary>A puzzle without a screen, turn by turn.</summary>
internal sealed class PuzzlePlayer : QVPuzzleSystem
{
    /// <summary>Updates that a turn may take. Real ones take some twenty.</summary>
    private const int MaxUpdatesPerTurn = 5000;

    private const float SecondsUntilHint = 4;

    /// <summary>A slow presentation is busy in two of three frames.</summary>
    private const int FramesUntilHint = 3;

    private readonly HeadlessPuzzleClock _clock;
    private readonly HintRecorder _hint;

    public PuzzlePlayer(bool isSlow = false)
        : this(new HeadlessPuzzleClock(), new HintRecorder(isSlow), [])
    {
    }

    private PuzzlePlayer(HeadlessPuzzleClock clock, HintRecorder hint, List<string> errors)
        : base(clock, new QvPuzzlePropertyData(), hint, errors.Add)
    {
        _clock = clock;
        _hint = hint;
        Errors = errors;
        MessageDelivery.RegistReceiver<QVMessagePacket>(OnMessageProc);
        Driver = new PuzzleTurnDriver(this) { AfterTurn = _ => IsTurnOver = true };
    }

    public PuzzleTurnDriver Driver { get; }

    public List<string> Errors { get; }

    /// <summary>Gets every message, before the player answers it.</summary>
    public Action<QVMessagePacket>? Received { get; set; }

    public bool IsTurnOver { get; private set; }

    /// <summary>The puzzle said that no move is left and none can be made.</summary>
    public bool IsLost { get; private set; }

    public int DestroyedBlocks { get; private set; }

    /// <summary>The moves of this game, as the server gets them.</summary>
    public List<InGameStep> Steps { get; private set; } = [];

    protected override void ResetInfoAll()
    {
        base.ResetInfoAll();
        IsLost = false;
        DestroyedBlocks = 0;
        Steps = [];
    }

    public void BeginTurn()
    {
        IsTurnOver = false;
        Driver.StartTurn();
        UpdateUntil(() => IsWaitingForInput);
    }

    /// <summary>A hero's skill before the player's move. What it brings together is resolved, and then the player goes on.</summary>
    public void UseSkill(Action skill)
    {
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
        Update();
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

    private void OnMessageProc(QVMessagePacket packet)
    {
        Received?.Invoke(packet);
        switch (packet)
        {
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
}
