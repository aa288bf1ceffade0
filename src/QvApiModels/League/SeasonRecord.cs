namespace QvApiModels.League;

public sealed class SeasonRecord
{
    public SeasonRecordType RecordType { get; set; }
    public int RecordCount { get; set; }
}
