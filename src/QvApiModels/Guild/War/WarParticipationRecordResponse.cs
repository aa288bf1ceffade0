namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/battlefield/participants.</summary>
public sealed class WarParticipationRecordResponse
{
    public List<WarParticipationRecord>? WarParticipationRecords { get; set; }
}
