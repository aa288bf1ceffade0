namespace QvCore.Puzzle.Ingame.IngameData;

/// <summary>The counters and marks of the running game, and the gimmicks on its board that count turns.</summary>
public sealed class QvPuzzleInfoData
{
    private const float ComboTimeScaleStep = 0.06f;

    private int _matchIdCreator;
    private uint _useTurnBlockCreateID;
    private int _currRenderRoutineObjectCount;

    /// <summary>0 after the board was set up, 1 in the first turn.</summary>
    public int CurrTurn { get; internal set; }

    /// <summary>The matches of this turn.</summary>
    public int MatchComboCount { get; internal set; }

    /// <summary>The falls of this turn.</summary>
    public int FullstepDownCount { get; internal set; }

    /// <summary>Whether the turn-counting gimmicks have counted down in this turn.</summary>
    public bool IsCompleteTurnProcess { get; private set; }

    /// <summary>Whether a swamp was damaged in this turn; then none spreads.</summary>
    public bool SwampBlockDamaged { get; private set; }

    /// <summary>Whether a web was damaged in this turn; then none spreads.</summary>
    public bool SpiderPropDamaged { get; private set; }

    public bool IsRenderRoutineDirecting => _currRenderRoutineObjectCount > 0;

    /// <summary>The registered blocks, in the order of their registration.</summary>
    internal List<QV3MBlock> useTurnBlockList { get; } = [];

    /// <summary>A new id for the blocks of one match.</summary>
    internal int NewMatchId() => ++_matchIdCreator;

    /// <summary>For a new board. The history numbers go on rising.</summary>
    internal void ResetInfo()
    {
        ResetCompleteTurnProcess();
        ResetSpiderPropDamage();
        ResetSwampDamage();
        ClearMatchComboCount();
        ClearFullstepDownCount();
        ClearCurrRenderRoutineObjectCount();
        CurrTurn = 0;
        useTurnBlockList.Clear();
    }

    internal void IncTurn() => CurrTurn++;

    internal void IncMatchComboCount() => MatchComboCount++;

    internal void ClearMatchComboCount() => MatchComboCount = 0;

    internal void IncFullstepDownCount() => FullstepDownCount++;

    internal void ClearFullstepDownCount() => FullstepDownCount = 0;

    internal void ResetCompleteTurnProcess() => IsCompleteTurnProcess = false;

    internal void SetCompleteTurnProcessEndFlag() => IsCompleteTurnProcess = true;

    internal void ResetSpiderPropDamage() => SpiderPropDamaged = false;

    internal void SetSpiderPropDamaged() => SpiderPropDamaged = true;

    internal void ResetSwampDamage() => SwampBlockDamaged = false;

    internal void SetSwampDamaged() => SwampBlockDamaged = true;

    /// <summary>The next time scale of a growing combo.</summary>
    internal float IncTimeScale(float p_TimeScale) => (p_TimeScale + ComboTimeScaleStep) * p_TimeScale;

    internal void ClearCurrRenderRoutineObjectCount() => _currRenderRoutineObjectCount = 0;

    internal void IncRenderRoutineObjectCount() => _currRenderRoutineObjectCount++;

    internal void DecRenderRoutineObjectCount() => _currRenderRoutineObjectCount = Math.Max(0, _currRenderRoutineObjectCount - 1);

    internal uint CurrentGimmickCreateID() => ++_useTurnBlockCreateID;

    /// <summary>Registers a block that counts turns, once.</summary>
    internal void Register_UseTurnBlock(QV3MBlock block)
    {
        if (!block.IsUseTurnBlock() || useTurnBlockList.Contains(block)) return;

        block.useTurnBlock_HistoryNumber = CurrentGimmickCreateID();
        useTurnBlockList.Add(block);
    }

    internal void Unregister_UseTurnBlock(QV3MBlock block) => useTurnBlockList.Remove(block);
}
