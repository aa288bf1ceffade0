using QvCore.Puzzle.Ingame.IngameProcessor;

namespace QvCore.Puzzle.Ingame.Command;

/// <summary>Collects the player's inputs and hands them, once a frame and in order, to the phase that judges them.</summary>
internal sealed class QvInputCommandProcess
{
    private readonly Queue<QvInputCommandData> _commands = new();

    public void AddCommand(QvInputCommandData command) => _commands.Enqueue(command);

    internal void Clear() => _commands.Clear();

    /// <summary>
    /// Outside the input phase a drag is only shown as wanted. During a skill no input has closed the turn, and a touch between two steps
    /// of its cascade would otherwise start a second one.
    /// </summary>
    internal void Update(QvPuzzleProcessorInputIdle inputProcessor, bool isInputPhase)
    {
        while (_commands.TryDequeue(out QvInputCommandData? command))
        {
            if (command.CommandType == QvInputCommandType.SelectBlock && isInputPhase) inputProcessor.SelectBlock(command.Value1);
            else if (command.CommandType == QvInputCommandType.SwapBlock) inputProcessor.InputSwapBlock(command.Value1, command.Value2, isInputPhase);
        }
    }
}
