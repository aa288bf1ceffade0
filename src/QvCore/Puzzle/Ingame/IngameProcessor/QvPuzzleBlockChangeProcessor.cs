namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>A skill that changes blocks and reports them, with the unit that caused it, when it ends.</summary>
internal abstract class QvPuzzleBlockChangeProcessor<TArgs>(QvPuzzleProcessorType type, QvPuzzleProcessorParts parts, bool leavesMove = false)
    : QvPuzzleTaskProcessor(type, parts)
    where TArgs : QvPuzzleProcessorArgs
{
    private List<QV3MBlock> _changedBlocks = [];

    private protected TArgs Args { get; private set; } = null!;

    private protected abstract long CreatedEntityId { get; }

    private protected override void Begin(QvPuzzleProcessorArgs? args)
    {
        Args = (TArgs)args!;
        _changedBlocks = [];
    }

    private protected override bool Execute()
    {
        // The rules lend their list only until the next step, and the message is read later.
        _changedBlocks = [.. ChangeBlocks()];
        if (!leavesMove || IsMovePossible()) return false;
        ShuffleOnSkillUsing();
        return true;
    }

    private protected abstract List<QV3MBlock> ChangeBlocks();

    private protected override void Do_Exit() => SendUserInputSuccessSkill(CreatedEntityId, _changedBlocks);
}
