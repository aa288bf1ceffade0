namespace QvApiModels.League;

/// <summary>How many seasons a player has finished in one league.</summary>
public sealed class SeasonRecord
{
    public SeasonRecordType RecordType { get; set; }
    public int RecordCount { get; set; }
}
