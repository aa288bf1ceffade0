namespace QvApiModels.League.Admin;

/// <summary>Travels in <see cref="EditSeasonRecordRequest"/> and <see cref="GetSeasonRecordResponse"/>.</summary>
public sealed class AdminSeasonRecord
{
    public long UserId { get; set; }
    public long SeasonId { get; set; }
    public SeasonRecordType RecordType { get; set; }
    public long LogFiredAt { get; set; }
    public long CreatedAt { get; set; }
}
