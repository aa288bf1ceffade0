namespace QvApiModels.InGameVerifier;

/// <summary>What the server needs to check a finished battle: the puzzle's seed, what the player did, and the totals.</summary>
public sealed class InGameVerificationLog
{
    public uint Seed { get; set; }
    public List<InGameStep>? Steps { get; set; }
    public int BlockDestroyCount { get; set; }
    public int MaxCombo { get; set; }
    public int HealAmount { get; set; }
    public uint BattlePowers { get; set; }
    public int DeathCount { get; set; }

    /// <summary>The turns that the player made. Skills and helpers take none.</summary>
    public int PlayTurn => Steps != null ? Steps.Count(step => step?.CommandType is InputCommandType.SwapBlock or InputCommandType.SelectBlock) : 0;

    public override string ToString() =>
        $"{TextForm.WithBlanks(this, nameof(Seed), nameof(BlockDestroyCount), nameof(MaxCombo), nameof(HealAmount), nameof(BattlePowers), nameof(DeathCount))} "
        + string.Concat((Steps ?? []).Select(step => $"{step} "));
}
