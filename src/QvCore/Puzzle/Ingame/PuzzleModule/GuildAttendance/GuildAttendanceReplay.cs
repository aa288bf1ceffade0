/*
 * Replays recorded steps on its own puzzle and counts destroyed blocks and remaining chances. Play
 * sets up the board, then Run updates the processors while PuzzleTurnDriver answers their messages
 * with the next phase. OnMessageProc hears the messages too: a turn start feeds in one step,
 * others change the counters. Finish, called from ProcessStep or EndTurn, sets the flag that ends
 * the loop. The counters are never reset, so one instance plays one game.
 */
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Ingame.IngameProcessor;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>
/// Plays the steps of one guild attendance puzzle on a board of its own, one step a turn. A move costs a chance; the first special block or merge
/// of a turn earns some back. A strict replay stops at the first step that the player could not have made.
/// </summary>
internal sealed class GuildAttendanceReplay(int startRemainCount, IReadOnlyList<InGameStep>? steps, bool isStrict)
{
    /// <summary>Updates in a row that one phase may last. Without a screen no phase needs more than a few.</summary>
    private const int MaxProcessHangingCount = 100;

    /// <summary>Updates of a whole replay. A turn takes about fifteen, so this is far beyond any game, but it ends.</summary>
    private const int MaxUpdateCount = 100_000;

    private const int MaxDestroyBlockCount = 3000;
    /// <summary>
    /// 3000 / 3 gives 1000, and the note needs more than that, so it takes 1001 commands.
    /// </summary>
    private const int MaxUserCommandCount = MaxDestroyBlockCount / 3;

    private readonly IReadOnlyList<InGameStep> _steps = steps ?? [];
    private readonly QvVeriifyPuzzleSystem _puzzle = new();
    private long _seed;
    private int _nextStep;
    private int _executedCommandCount;
    private int _destroyBlocks;
    private int _remainCount = startRemainCount;
    private bool _hasIncreasedChanceThisTurn;
    private bool _isFinished;
    private ErrorCode _errorCode;
    private Note _note;
    private string _message = "";

    private int StepsLeft => _steps.Count - _nextStep;

    public Result Play(long seed)
    {
        _seed = seed;
        // The cast keeps the low 32 bits instead of throwing: -1 becomes 4294967295.
        _puzzle.SettingIngame(GuildAttendanceRules.CreateBoard(), unchecked((uint)seed));
        using var driver = new PuzzleTurnDriver(_puzzle) { AfterTurn = EndTurn };
        _puzzle.MessageDelivery.RegistReceiver<QVMessagePacket>(OnMessageProc);

        _isFinished = isStrict && _remainCount < 0;
        if (!_isFinished) Run(driver);
        _puzzle.Release();
        return new Result(_isFinished, _destroyBlocks, _remainCount, _errorCode, _note, _message);
    }

    public void PrintStatusConsole()
    {
        Console.WriteLine(FormattableString.Invariant($"Seed {_seed}, DestroyBlocks : {_destroyBlocks}, RemainCount : {_remainCount}"));
        QvPuzzleUtil.PrintBoardConsole(_puzzle.Board);
        Console.WriteLine();
    }

    private void Run(PuzzleTurnDriver driver)
    {
        driver.StartTurn();
        var lastType = QvPuzzleProcessorType.None;
        int hangingCount = 0;
        for (int i = 0; i < MaxUpdateCount && !_isFinished; i++)
        {
            QvPuzzleProcessor? processor = _puzzle.Get_Current_Processor();
            if (processor == null)
            {
                _errorCode = ErrorCode.ProcessNull;
                return;
            }

            // The first sight of a phase counts as 0, so the loop breaks at the 101st sight in a
            // row, after 100 updates.
            hangingCount = processor.PuzzleProcessorType == lastType ? hangingCount + 1 : 0;
            lastType = processor.PuzzleProcessorType;
            if (hangingCount >= MaxProcessHangingCount) break;

            _puzzle.Update();

            // The clock stands still, so what is sent with a delay would never come.
            _puzzle.MessageDelivery.SendImmediateOnAllList();
        }

        // The break and a used-up update limit both arrive here unfinished, so IsDone stays false
        // beside ProcessHang.
        if (_isFinished) return;
        _errorCode = ErrorCode.ProcessHang;
        _message = FormattableString.Invariant($"ProcessHang {lastType} {StepsLeft}");
    }

    private void OnMessageProc(QVMessagePacket packet)
    {
        switch (packet)
        {
            case QVMsgStartTurn:
                _hasIncreasedChanceThisTurn = false;
                ProcessStep();
                break;

            // At 0 the guard fails and the message goes on to default, where it earns 0, so a lax
            // replay can keep swapping without a negative count.
            case QVMsgUserInputSuccessSwap when _remainCount > 0:
                _remainCount--;
                break;

            case QVMsgExecutedUserCommandData:
                _executedCommandCount++;
                break;

            case QVMsgBlockDestroyInfoList destroyed:
                _destroyBlocks += destroyed.BlockDestroyInfos.Count;
                break;

            default:
                IncreaseChance(GuildAttendanceRules.GetEarnedMoves(packet));
                break;
        }
    }

    private void EndTurn(Action startNextTurn)
    {
        // A strict replay with chances but no steps left starts one more turn, in which
        // ProcessStep checks the notes and finishes with None.
        if (isStrict && _remainCount < 1) Finish(StepsLeft > 0 ? ErrorCode.NoRemainCount : ErrorCode.None);
        else if (!isStrict && StepsLeft == 0) Finish(ErrorCode.None);
        else startNextTurn();
    }

    private void IncreaseChance(int amount)
    {
        // An amount of 0 must not use up the turn's gain. The first gain counts, not the largest:
        // a special block worth 1 shuts out a later merge worth 3.
        if (amount == 0 || _hasIncreasedChanceThisTurn) return;
        _hasIncreasedChanceThisTurn = true;
        _remainCount = Math.Max(0, _remainCount + amount);
    }

    private void ProcessStep()
    {
        // Notes do not stop the replay. The second check overwrites the first, so
        // OverMaxDestroyBlock wins when both limits are passed.
        if (isStrict && _executedCommandCount > MaxUserCommandCount) _note = Note.OverMaxUserCommand;
        if (isStrict && _destroyBlocks > MaxDestroyBlockCount) _note = Note.OverMaxDestroyBlock;
        if (StepsLeft == 0)
        {
            Finish(ErrorCode.None);
            return;
        }

        // Catches a start count of 0 in the first turn; EndTurn lets a strict replay into later
        // turns only with a chance left.
        if (isStrict && _remainCount < 1)
        {
            Finish(ErrorCode.NoRemainCount);
            return;
        }

        // Moves on before the input runs, so StepsLeft already excludes this step when EndTurn
        // reads it.
        InGameStep step = _steps[_nextStep++];
        QvPuzzleProcessorInputIdle input = _puzzle.InputProcessor;
        switch (step.CommandType)
        {
            case InputCommandType.SwapBlock:
                input.ProcessInputSwap(step.Value1, step.Value2);
                if (isStrict && !input.IsEndProcess) Finish(ErrorCode.SwapImpossible);
                break;

            case InputCommandType.SelectBlock:
                input.SelectBlock(step.Value1);
                if (isStrict && !input.IsEndProcess) Finish(ErrorCode.NotSelectActiveBlock);
                break;

            // Finish makes IsDone true here, which tells this case from a hang found by Run.
            default:
                _message = $"A puzzle has no step of the type {step.CommandType}.";
                Finish(ErrorCode.ProcessHang);
                break;
        }
    }

    private void Finish(ErrorCode errorCode)
    {
        _errorCode = errorCode;
        _isFinished = true;
    }
}
