using QvCore.Puzzle.Ingame.Command;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>
/// Plays recorded inputs again on the board, all at once and unseen.
/// It only moves, matches, destroys and refills blocks: no turn begins or ends, and no gimmick acts.
/// </summary>
internal sealed class QvPuzzleProcessorPlayCommandData(QvPuzzleProcessorParts parts)
    : QvPuzzleProcessor(QvPuzzleProcessorType.PlayCommandData, parts)
{
    /// <summary>No real cascade comes near it. A board that always matches again would otherwise never let the replay end.</summary>
    private const int MaxCascadeLength = 1000;

    private protected override void Do_Enter(QvPuzzleProcessorArgs? args)
    {
        RenderProcess.SetIgnoreRenderDirect(true);
        foreach (QvInputCommandData command in ((QvPuzzleProcessorArgsPlayCommandData)args!).InputCommandDatas)
        {
            if (!ProcessCommandData(command)) break;
            for (int i = 0; i < MaxCascadeLength && Match(); i++) FullStepDown();
        }

        InputController.SetCurrTurnInputEnd(TurnEndType.EndTurnByInput);
        SetEndProcessFlag();
    }

    private protected override void Do_Process()
    {
    }

    /// <summary>Carries out an input. One that the board does not take ends the replay.</summary>
    private bool ProcessCommandData(QvInputCommandData command)
    {
        InputController.ResetSwapInfo();
        QV3MBlock? first = Board.GetBlockByID(command.Value1);
        if (first == null) return false;
        QVCoordinate source = first.GetCoord();

        if (command.CommandType == QvInputCommandType.SelectBlock)
        {
            if (!first.IsPossibleSelectActiveBlock()) return false;
            InputController.SetSelectInfo(source);
            return true;
        }

        QV3MBlock? second = Board.GetBlockByID(command.Value2);
        if (command.CommandType != QvInputCommandType.SwapBlock || second == null) return false;
        QVCoordinate target = second.GetCoord();
        if (!AreNeighbours(source, target)) return false;
        if (!MatchingFinder.IsPossibleMergeSwapCoord(source, target))
        {
            if (!MatchingFinder.IsPossibleMatchSwapCoord(source, target)) return false;
            Board.SwapBlock(source.x, source.y, target.x, target.y);
        }

        InputController.AddSwapInfo(source, target);
        return true;
    }

    private protected override void Do_Exit()
    {
        // The presentation saw nothing of the replay, so it builds its blocks anew.
        RenderProcess.SetIgnoreRenderDirect(false);
        RenderProcess.ClearRenderBlockAll();
        RenderProcess.ResetInfo();
        RenderProcess.SettingRenderBlockList();
    }
}
