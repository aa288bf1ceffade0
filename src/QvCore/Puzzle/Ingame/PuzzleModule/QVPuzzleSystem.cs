using QvCore.Puzzle.Ingame.BlockProcess;
using QvCore.Puzzle.Ingame.Command;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.IngameProcessor;
using QvCore.Puzzle.Ingame.IngameScene;
using QvCore.Puzzle.Ingame.MatchingFinder;
using QvCore.Puzzle.Ingame.RenderProcess;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>
/// One puzzle: a board, its rules and their phases. The same settings, seed and calls always give the same board and the same messages.
/// The system never decides what comes next: every phase ends with a message on its bus, and the driver answers with the next call.
/// </summary>
public abstract partial class QVPuzzleSystem
{
    /// <summary>A turn without anything to show takes some thirty. More would hold up the frame.</summary>
    private const int MaxStepsRunOn = 60;

    private readonly Action<string>? _reportError;
    private readonly QVPuzzleRandom _random;
    private readonly QVBlockMatchingFinder _matchingFinder;
    private readonly QvPuzzleBlockProcess _blockProcess;
    private readonly QvInputCommandProcess _inputCommandProcess = new();
    private readonly QvIngameProcess _ingameProcess;
    private bool _isReleased;

    /// <param name="clock">Game time. A headless run gives one that stands still.</param>
    /// <param name="timing">How long falls, merges and skills take. The outcome of a game never depends on it.</param>
    /// <param name="renderProcess">Shows what happens on the board, and says how long the rules have to wait for it.</param>
    /// <param name="reportError">Gets the text of every failure; the game goes on after it.</param>
    protected QVPuzzleSystem(IPuzzleClock clock, QvPuzzlePropertyData timing, QvRenderProcess renderProcess, Action<string>? reportError)
    {
        _reportError = reportError;
        _random = new QVPuzzleRandom(clock);
        this.renderProcess = renderProcess;
        MessageDelivery = new QVMessageDelivery(clock, reportError);
        BlockGenerator = new QVBlockGenerator(Board, _random, PuzzleInfoData, MessageDelivery);
        PlayerInputController = new QvPlayerInputController(_inputCommandProcess.AddCommand);
        _matchingFinder = new QVBlockMatchingFinder(Board);
        _blockProcess = new QvPuzzleBlockProcess(Board, PuzzleInfoData, renderProcess, _matchingFinder, _random, MessageDelivery, timing);
        _ingameProcess = new QvIngameProcess(new QvPuzzleProcessorParts(
            Board, BlockGenerator, _matchingFinder, _blockProcess, renderProcess, PlayerInputController, PuzzleInfoData, _random, MessageDelivery, clock));
    }

    public QV3MBoard Board { get; } = new();

    public QVBlockGenerator BlockGenerator { get; }

    public QVMessageDelivery MessageDelivery { get; }

    /// <summary>
    /// Whether the player may move as far as the game around the board is concerned. What was touched before it closed is not made either: a move during a
    /// skill would leave each of them waiting for the other's end.
    /// </summary>
    public bool TakesMoves { get; set; } = true;

    /// <summary>Takes the player's swaps and taps.</summary>
    internal QvPuzzleProcessorInputIdle InputProcessor => _ingameProcess.InputIdleProcessor;

    protected QvRenderProcess renderProcess { get; }

    protected QvPlayerInputController PlayerInputController { get; }

    protected QvPuzzleInfoData PuzzleInfoData { get; } = new();

    /// <summary>The settings of the current board.</summary>
    protected QvPuzzleSettingData PuzzleSettingData { get; private set; } = new();

    /// <summary>One frame. A failure anywhere in it is reported, and the next frame goes on.</summary>
    public void Update()
    {
        if (_isReleased) return;
        try
        {
            UpdateAll();
            MessageDelivery.UpdateDelay();
            RunOn();
        }
        catch (Exception failure)
        {
            _reportError?.Invoke(failure.ToString());
        }
    }

    private void RunOn()
    {
        if (!renderProcess.RunsPhasesOn) return;
        for (int i = 0; i < MaxStepsRunOn && _ingameProcess.TryRunOn(); i++)
        {
            Board.ReclaimBlockExtInfos();
            MessageDelivery.UpdateDelay();
        }
    }

    protected virtual void UpdateAll()
    {
        _inputCommandProcess.Update(InputProcessor, TakesMoves && IsWaitingForInput);
        _ingameProcess.Update();
        Board.ReclaimBlockExtInfos();
        renderProcess.Update();
    }

    /// <summary>Ends the use of the puzzle. Receivers take themselves off the bus before.</summary>
    public virtual void Release()
    {
        _isReleased = true;
        MessageDelivery.Release();
    }
}
