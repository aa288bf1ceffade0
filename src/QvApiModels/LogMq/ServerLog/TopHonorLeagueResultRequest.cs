using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class TopHonorLeagueResultRequest : BaseLog
{
    public bool IsClear { get; set; }
    public long SeasonId { get; set; }
    public int LeagueScore { get; set; }
    public int OpponentLeagueScore { get; set; }
    public int DeltaScore { get; set; }
    public int OpponentDeltaScore { get; set; }
}
