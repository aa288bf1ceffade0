namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>A phase that does one piece of work. A failure inside the work cannot hold the game in the phase: the next step ends it.</summary>
internal abstract class QvPuzzleTaskProcessor(QvPuzzleProcessorType type, QvPuzzleProcessorParts parts) : QvPuzzleProcessor(type, parts)
{
    private bool _executed;

    private protected sealed override void Do_Enter(QvPuzzleProcessorArgs? args)
    {
        _executed = false;
        Begin(args);
    }

    private protected sealed override void Do_Process()
    {
        bool isDone = _executed;
        _executed = true;
        if (isDone || !Execute()) SetEndProcessFlag();
    }

    private protected virtual void Begin(QvPuzzleProcessorArgs? args)
    {
    }

    /// <summary>Answers whether the phase must last until the presentation has shown the work.</summary>
    private protected abstract bool Execute();
}
