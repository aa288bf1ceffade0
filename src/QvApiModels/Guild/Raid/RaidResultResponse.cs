namespace QvApiModels.Guild.Raid;

/// <summary>The answer to POST /guild/raid/battle/result.</summary>
public sealed class RaidResultResponse
{
    public bool IsClear { get; set; }
    public long Contribution { get; set; }

    /// <summary>The entry fee was given back.</summary>
    public bool ApReturn { get; set; }

    public Ap? Ap { get; set; }
}
