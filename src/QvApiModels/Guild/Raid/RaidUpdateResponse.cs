namespace QvApiModels.Guild.Raid;

/// <summary>The answer to POST /guild/raid/battle/update.</summary>
public sealed class RaidUpdateResponse
{
    public int TurnCount { get; set; }
}
