namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/record.</summary>
public sealed class WarRecordResponse
{
    public WarRecord? WarRecord { get; set; }
}
