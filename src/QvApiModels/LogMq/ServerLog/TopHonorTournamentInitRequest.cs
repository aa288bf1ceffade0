using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class TopHonorTournamentInitRequest : BaseLog
{
    public long SeasonId { get; set; }
    public string? TournamentLevel { get; set; }
    public long DefeceUserId { get; set; }
    public long DefeceSlot { get; set; }
    public List<long>? HeroIds { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
