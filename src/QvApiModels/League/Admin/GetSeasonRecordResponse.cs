namespace QvApiModels.League.Admin;

/// <summary>The league service's answer to an administration tool.</summary>
public sealed class GetSeasonRecordResponse
{
    public List<AdminSeasonRecord>? SeasonRecords { get; set; }
}
