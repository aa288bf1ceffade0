namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Makes a number of matching swaps for the player. The match phase that follows resolves them together.</summary>
internal sealed class QvPuzzleProcessorAutoMatchTimes(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.AutoMatchTimes, parts)
{
    private const float SecondsPerSwap = 0.6f;

    private QvPuzzleProcessorArgsAutoMatchTimes _args = null!;

    private protected override void Begin(QvPuzzleProcessorArgs? args) => _args = (QvPuzzleProcessorArgsAutoMatchTimes)args!;

    private protected override bool Execute()
    {
        int swapped = 0;
        for (int i = 0; i < _args.TargetCount; i++)
        {
            // One move at a time: its blocks are marked, so that the next call finds another one.
            List<QVPossibleMatchInfoForAI> moves = BlockProcess.GetMatchInfoListForAutoMatching(1);
            if (moves.Count == 0) continue;
            QVCoordinate source = moves[0].SrcCoord;
            QVCoordinate target = moves[0].DestCoord;
            if (!Board.SwapBlock(source.x, source.y, target.x, target.y)) continue;
            RenderProcess.PlaySwapSuccessDirect(
                Board.GetBlock(source.x, source.y)!.GetID(), Board.GetBlock(target.x, target.y)!.GetID(), swapped * SecondsPerSwap, true);
            swapped++;
        }

        Board.ClearIgnoreMatchBlockAll();
        return false;
    }

    private protected override void Do_Exit() => SendUserInputSuccessSkill(_args.EffectorEntityId);
}
