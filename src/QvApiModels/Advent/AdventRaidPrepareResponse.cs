namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/raid/prepare.</summary>
public sealed class AdventRaidPrepareResponse
{
    public long Turn { get; set; }
}
