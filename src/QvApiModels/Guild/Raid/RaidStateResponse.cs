namespace QvApiModels.Guild.Raid;

/// <summary>The answer to POST /guild/raid/state.</summary>
public sealed class RaidStateResponse
{
    public bool Attacked { get; set; }
}
