using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>
/// The one order of a turn. The rules end every phase with a message; this answers each with the next phase: match and fall until nothing
/// matches, then each gimmick phase once, then the next turn. Where somebody has to wait, such as a battle for its blows, a hook gets the way
/// on and calls it when the time has come.
/// </summary>
/// <remarks>
/// What a skill does to the board before the player's move is a free cascade: it matches and falls in the same way, but counts no gimmick
/// down and ends no turn. When nothing matches any more, the player goes on.
/// </remarks>
public sealed class PuzzleTurnDriver : IDisposable
{
    private readonly QVPuzzleSystem _puzzle;
    private readonly IDisposable _registration;
    private readonly List<SkillCascade> _skills = [];
    private GimmickPhase _nextGimmickPhase;
    private int _lastWait;

    public PuzzleTurnDriver(QVPuzzleSystem puzzle)
    {
        _puzzle = puzzle;
        _registration = puzzle.MessageDelivery.RegistReceiver<QVMessagePacket>(Answer);
    }

    private enum GimmickPhase
    {
        CountTurns,
        MoveButterflies,
        Replicate,
        None,
    }

    /// <summary>When the player has moved, before the blocks match.</summary>
    public Action<Action>? AfterMove { get; set; }

    /// <summary>After every fall. Instead of going on it may ask for another phase, such as special blocks, which are matched, too.</summary>
    public Action<Action>? AfterFall { get; set; }

    /// <summary>When the gimmicks have acted and counted down.</summary>
    public Action<Action>? AfterCountdown { get; set; }

    /// <summary>When the puzzle has finished the turn. The way on is the next turn; <see cref="StartTurn"/> leads there as well.</summary>
    public Action<Action>? AfterTurn { get; set; }

    /// <summary>Whether the gimmicks are left out, because the battle is decided.</summary>
    public Func<bool>? SkipsGimmicks { get; set; }

    /// <summary>Begins a turn. The others follow by themselves, unless <see cref="AfterTurn"/> holds them back.</summary>
    public void StartTurn()
    {
        EndWait();
        _nextGimmickPhase = GimmickPhase.CountTurns;
        _puzzle.StartTurn();
        EndSkills();
    }

    /// <summary>
    /// For a skill that does more than one thing to the board, or waits for the end of its cascade. Call it right before the skill's first
    /// change.
    /// </summary>
    /// <param name="answer">Sees every message first, and answers whether it has asked for the next phase itself.</param>
    /// <param name="ended">Called once, when nothing matches any more and the player goes on.</param>
    public void BeginSkill(Func<QVMessagePacket, bool>? answer = null, Action? ended = null) => _skills.Add(new SkillCascade(answer, ended));

    private void Answer(QVMessagePacket packet)
    {
        bool isAnswered = false;
        try
        {
            for (int i = 0; i < _skills.Count && !isAnswered; i++) isAnswered = _skills[i].Answer?.Invoke(packet) == true;
        }
        finally
        {
            // A skill that fails is reported by the bus; the turn goes on without it.
            if (!isAnswered) AnswerAsUsual(packet);
        }
    }

    private void AnswerAsUsual(QVMessagePacket packet)
    {
        switch (packet)
        {
            case QVMsgUserInputSuccessSwap:
                GoOn(AfterMove, _puzzle.MatchBlocks);
                break;

            case QVMsgUserInputSuccessSkill or QVMsgEndMakeSpecialBlocks
                or QVMsgEndButterflyBlockMoveProcess or QVMsgEndForceShuffle:
                _puzzle.MatchBlocks();
                break;

            case QVMsgEndFullstepDownBlocks:
                GoOn(AfterFall, _puzzle.MatchBlocks);
                break;

            case QVMsgEndMatchBlocks { IsSuccessMatch: true } or QVMsgEndTopReachedBlockDestroyProcess or QVMsgEndSpecialBlocksDestroy { IsSuccess: true }
                or QVMsgEndSameColorBlocksDestroy or QVMsgEndSameExtBlocksAllDestroy:
                _puzzle.FullstepdownBlocks();
                break;

            case QVMsgEndMatchBlocks or QVMsgEndSpecialBlocksDestroy when _puzzle.IsWaitingForMove:
                GiveBack();
                break;

            case QVMsgEndMatchBlocks when _puzzle.GetTopRechedDestroyPossibleBlockCount() > 0:
                _puzzle.StartDestroyTopRechedBlockProcess();
                break;

            case QVMsgEndBlockTurnProcess countdown:
                GoOn(AfterCountdown, countdown.DestroyedBlockCount > 0 ? _puzzle.FullstepdownBlocks : StartNextGimmickPhase);
                break;

            case QVMsgEndMatchBlocks or QVMsgEndSpecialBlocksDestroy or QVMsgEndReplicateBlockProcess:
                StartNextGimmickPhase();
                break;

            case QVMsgSuccessEndTurn:
                GoOn(AfterTurn, StartTurn);
                break;
        }
    }

    /// <summary>Each gimmick phase runs once in a turn, and only when the board has blocks for it.</summary>
    private void StartNextGimmickPhase()
    {
        while (_nextGimmickPhase != GimmickPhase.None && SkipsGimmicks?.Invoke() != true)
        {
            switch (_nextGimmickPhase++)
            {
                case GimmickPhase.CountTurns when _puzzle.GetUseTurnBlockCount() > 0:
                    _puzzle.StartBlockTurnProcess();
                    return;
                case GimmickPhase.MoveButterflies when _puzzle.GetButterFlyBlockCount() > 0:
                    _puzzle.StartButterflyMoveProcess();
                    return;
                case GimmickPhase.Replicate when _puzzle.GetReplicapableBlockCount() > 0:
                    _puzzle.StartReplicateProcess();
                    return;
            }
        }

        _puzzle.EndTurn();
    }

    /// <summary>The board is at rest, unless another skill has work in line already.</summary>
    private void GiveBack()
    {
        if (!_puzzle.IsWaitingForInput) return;
        _puzzle.ShuffleIfNeeded();
        EndSkills();
    }

    /// <summary>Whoever waits for the end of a skill hears of it, even when the skill has changed nothing.</summary>
    private void EndSkills()
    {
        SkillCascade[] ended = [.. _skills];
        _skills.Clear();
        var failures = new List<Exception>();
        foreach (SkillCascade skill in ended)
        {
            try
            {
                skill.Ended?.Invoke();
            }
            catch (Exception failure)
            {
                failures.Add(failure);
            }
        }

        if (failures.Count > 0) throw new AggregateException(failures);
    }

    private void GoOn(Action<Action>? hook, Action next)
    {
        if (hook == null)
        {
            next();
            return;
        }

        // The way leads on once, and nowhere any more when somebody has begun another phase or a new turn meanwhile.
        int wait = ++_lastWait;
        _puzzle.IsHeld = true;
        try
        {
            hook(WayOn);
        }
        catch
        {
            // The bus reports it. A turn that stands still for ever would be worse.
            WayOn();
            throw;
        }

        void WayOn()
        {
            if (wait != _lastWait || !_puzzle.IsHeld) return;
            EndWait();
            next();
        }
    }

    private void EndWait()
    {
        _lastWait++;
        _puzzle.IsHeld = false;
    }

    /// <summary>Answers no message any more. What runs comes to its end, and nothing follows.</summary>
    public void Dispose()
    {
        _registration.Dispose();
        EndWait();
    }

    /// <summary>A skill whose cascade goes on.</summary>
    private sealed record SkillCascade(Func<QVMessagePacket, bool>? Answer, Action? Ended);
}
