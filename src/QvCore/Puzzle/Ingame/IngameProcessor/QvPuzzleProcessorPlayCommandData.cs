using QvCore.Puzzle.Ingame.Command;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>
/// Plays recorded inputs again on the board, either a step per frame or all at once and unseen.
/// It only moves, matches, destroys and refills blocks: no turn begins or ends, and no gimmick acts.
/// </summary>
internal sealed class QvPuzzleProcessorPlayCommandData(QvPuzzleProcessorParts parts)
    : QvPuzzleProcessor(QvPuzzleProcessorType.PlayCommandData, parts)
{
    /// <summary>No real cascade comes near it. A board that always matches again would otherwise never let the replay end.</summary>
    private const int MaxCascadeLength = 1000;

    private readonly Queue<QvInputCommandData> _commands = new();
    private bool _showRender;
    private State _state;
    private int _cascadeLength;

    private enum State
    {
        Input,
        Match,
        FullStepDown,
    }

    private protected override bool Do_Enter(QvPuzzleProcessorArgs? args)
    {
        var replay = (QvPuzzleProcessorArgsPlayCommandData)args!;
        _showRender = replay.ShowRendering;
        _state = State.Input;
        _commands.Clear();
        foreach (QvInputCommandData command in replay.InputCommandDatas) _commands.Enqueue(command);
        if (_showRender) return true;

        RenderProcess.SetIgnoreRenderDirect(true);
        while (!IsEndProcess) Do_Process();
        return true;
    }

    private protected override void Do_Process()
    {
        switch (_state)
        {
            case State.Input:
                _cascadeLength = 0;
                if (ProcessCommandData())
                {
                    _state = State.Match;
                }
                else
                {
                    InputController.SetCurrTurnInputEnd(TurnEndType.EndTurnByInput);
                    SetEndProcessFlag();
                }

                break;

            case State.Match:
                _state = Match() && ++_cascadeLength < MaxCascadeLength ? State.FullStepDown : State.Input;
                break;

            default:
                FullStepDown();
                _state = State.Match;
                break;
        }
    }

    /// <summary>Carries out the next input. One that the board does not take ends the replay, as an empty queue does.</summary>
    private bool ProcessCommandData()
    {
        if (!_commands.TryDequeue(out QvInputCommandData? command)) return false;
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
        InputController.AddSwapInfo(source, target);
        return MatchingFinder.IsPossibleMergeSwapCoord(source, target)
            || (MatchingFinder.IsPossibleMatchSwapCoord(source, target) && Board.SwapBlock(source.x, source.y, target.x, target.y));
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
