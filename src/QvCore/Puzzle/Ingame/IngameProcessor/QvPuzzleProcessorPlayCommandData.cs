using QvCore.Puzzle.Ingame.Command;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>
/// Plays recorded inputs again on the board: all at once and unseen, or step by step with all effects.
/// It only moves, matches, destroys and refills blocks: no turn begins or ends, and no gimmick acts.
/// </summary>
internal sealed class QvPuzzleProcessorPlayCommandData(QvPuzzleProcessorParts parts)
    : QvPuzzleProcessor(QvPuzzleProcessorType.PlayCommandData, parts)
{
    /// <summary>No real cascade comes near it. A board that always matches again would otherwise never let the replay end.</summary>
    private const int MaxCascadeLength = 1000;

    private readonly Queue<QvInputCommandData> _commandDatas = new();
    private bool _showRender;
    private Step _nextStep;
    private int _cascadeLength;

    private enum Step
    {
        Input,
        Match,
        FullStepDown,
    }

    private protected override void Do_Enter(QvPuzzleProcessorArgs? args)
    {
        var replay = (QvPuzzleProcessorArgsPlayCommandData)args!;
        _showRender = replay.ShowRendering;
        _nextStep = Step.Input;
        _commandDatas.Clear();
        foreach (QvInputCommandData command in replay.InputCommandDatas) _commandDatas.Enqueue(command);
        if (_showRender) return;

        RenderProcess.SetIgnoreRenderDirect(true);
        while (!IsEndProcess) ProcessCommand();
    }

    /// <summary>Only a replay that is seen comes here: the other one is over by now.</summary>
    private protected override void Do_Process() => ProcessCommand();

    private void ProcessCommand()
    {
        switch (_nextStep)
        {
            case Step.Input when _commandDatas.TryDequeue(out QvInputCommandData? command) && ProcessCommandData(command):
                _cascadeLength = 0;
                _nextStep = Step.Match;
                break;

            case Step.Input:
                InputController.SetCurrTurnInputEnd(TurnEndType.EndTurnByInput);
                SetEndProcessFlag();
                break;

            case Step.Match:
                _nextStep = _cascadeLength++ < MaxCascadeLength && Match() ? Step.FullStepDown : Step.Input;
                break;

            case Step.FullStepDown:
                FullStepDown();
                _nextStep = Step.Match;
                break;
        }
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
            if (_showRender) RenderProcess.PlaySwapSuccessDirect(command.Value1, command.Value2);
        }

        InputController.AddSwapInfo(source, target);
        return true;
    }

    private protected override void Do_Exit()
    {
        if (_showRender) return;

        // The presentation saw nothing of the replay, so it builds its blocks anew.
        RenderProcess.SetIgnoreRenderDirect(false);
        RenderProcess.ClearRenderBlockAll();
        RenderProcess.ResetInfo();
        RenderProcess.SettingRenderBlockList();
    }
}
