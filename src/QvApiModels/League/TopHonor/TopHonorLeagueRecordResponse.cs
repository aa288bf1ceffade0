namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/league/history.</summary>
public sealed class TopHonorLeagueRecordResponse
{
    public List<TopHonorLeagueRecord>? TopHonorLeagueRecords { get; set; } = [];
}
