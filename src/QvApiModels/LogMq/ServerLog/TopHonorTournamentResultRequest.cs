using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class TopHonorTournamentResultRequest : BaseLog
{
    public bool IsClear { get; set; }
    public long SeasonId { get; set; }
    public string? TournamentLevel { get; set; }
    public int Point { get; set; }
}
