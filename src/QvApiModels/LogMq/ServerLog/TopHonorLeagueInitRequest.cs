using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class TopHonorLeagueInitRequest : BaseLog
{
    public long SeasonId { get; set; }
    public long OpponentId { get; set; }
    public List<long>? HeroIds { get; set; }
    public List<int>? HeroMetaIds { get; set; }
    public long OpponentRank { get; set; }
    public long OpponentScore { get; set; }
}
