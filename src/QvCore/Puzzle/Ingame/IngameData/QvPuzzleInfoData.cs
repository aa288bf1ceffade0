namespace QvCore.Puzzle.Ingame.IngameData;

/// <summary>The counters and marks of the running game, and the gimmicks on its board that count turns.</summary>
public sealed class QvPuzzleInfoData
{
    private const float ComboTimeScaleStep = 0.06f;

    private int _matchIdCreator;
    private uint _useTurnBlockCreateID;
    private int _currRenderRoutineObjectCount;

    /// <summary>0 after the board was set up, 1 in the first turn.</summary>
    public int CurrTurn { get; set; }

    /// <summary>The matches of this turn.</summary>
    public int MatchComboCount { get; set; }

    /// <summary>The falls of this turn.</summary>
    public int FullstepDownCount { get; set; }

    /// <summary>Whether the turn-counting gimmicks have counted down in this turn.</summary>
    public bool IsCompleteTurnProcess { get; private set; }

    /// <summary>Whether a swamp was damaged in this turn; then none spreads.</summary>
    public bool SwampBlockDamaged { get; private set; }

    /// <summary>Whether a web was damaged in this turn; then none spreads.</summary>
    public bool SpiderPropDamaged { get; private set; }

    public bool IsRenderRoutineDirecting => _currRenderRoutineObjectCount > 0;

    /// <summary>The registered blocks, in the order of their registration.</summary>
    public List<QV3MBlock> useTurnBlockList { get; } = [];

    /// <summary>A new id for the blocks of one match.</summary>
    public int NewMatchId() => ++_matchIdCreator;

    /// <summary>For a new board. The history numbers go on rising.</summary>
    public void ResetInfo()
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

    public void IncTurn() => CurrTurn++;

    public void IncMatchComboCount() => MatchComboCount++;

    public void ClearMatchComboCount() => MatchComboCount = 0;

    public void IncFullstepDownCount() => FullstepDownCount++;

    public void ClearFullstepDownCount() => FullstepDownCount = 0;

    public void ResetCompleteTurnProcess() => IsCompleteTurnProcess = false;

    public void SetCompleteTurnProcessEndFlag() => IsCompleteTurnProcess = true;

    public void ResetSpiderPropDamage() => SpiderPropDamaged = false;

    public void SetSpiderPropDamaged() => SpiderPropDamaged = true;

    public void ResetSwampDamage() => SwampBlockDamaged = false;

    public void SetSwampDamaged() => SwampBlockDamaged = true;

    /// <summary>The next time scale of a growing combo.</summary>
    public float IncTimeScale(float p_TimeScale) => (p_TimeScale + ComboTimeScaleStep) * p_TimeScale;

    public void ClearCurrRenderRoutineObjectCount() => _currRenderRoutineObjectCount = 0;

    public void IncRenderRoutineObjectCount() => _currRenderRoutineObjectCount++;

    public void DecRenderRoutineObjectCount() => _currRenderRoutineObjectCount = Math.Max(0, _currRenderRoutineObjectCount - 1);

    public uint CurrentGimmickCreateID() => ++_useTurnBlockCreateID;

    /// <summary>Registers a block that counts turns, once.</summary>
    public void Register_UseTurnBlock(QV3MBlock block)
    {
        if (!block.IsUseTurnBlock() || useTurnBlockList.Contains(block)) return;

        block.useTurnBlock_HistoryNumber = CurrentGimmickCreateID();
        useTurnBlockList.Add(block);
    }

    public void Unregister_UseTurnBlock(QV3MBlock block) => useTurnBlockList.Remove(block);
}
