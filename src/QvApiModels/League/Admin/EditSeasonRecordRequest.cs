namespace QvApiModels.League.Admin;

/// <summary>Sent to the league service by an administration tool.</summary>
public sealed class EditSeasonRecordRequest
{
    public AdminSeasonRecord? SeasonRecord { get; set; }
}
