using QvCore.Puzzle.Ingame.IngameProcessor;

namespace QvCore.Puzzle.Ingame.Command;

/// <summary>Collects the player's inputs and hands them, once a frame and in order, to the phase that judges them.</summary>
public sealed class QvInputCommandProcess
{
    private readonly Queue<QvInputCommandData> _commands = new();

    public void AddCommand(QvInputCommandData command) => _commands.Enqueue(command);

    internal void Clear() => _commands.Clear();

    internal void Update(QvPuzzleProcessorInputIdle inputProcessor)
    {
        while (_commands.TryDequeue(out QvInputCommandData? command))
        {
            if (command.CommandType == QvInputCommandType.SelectBlock) inputProcessor.SelectBlock(command.Value1);
            else if (command.CommandType == QvInputCommandType.SwapBlock) inputProcessor.InputSwapBlock(command.Value1, command.Value2);
        }
    }
}
