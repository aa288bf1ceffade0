namespace QvApiModels.Guild.Raid;

/// <summary>The answer to POST /guild/raid/state.</summary>
public sealed class RaidStateResponse
{
    /// <summary>Another member is fighting the boss right now.</summary>
    public bool Attacked { get; set; }
}
