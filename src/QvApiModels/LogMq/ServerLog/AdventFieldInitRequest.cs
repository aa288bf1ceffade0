using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class AdventFieldInitRequest : BaseLog
{
    public int AdventId { get; set; }
    public long SeasonId { get; set; }
    public string? Difficulty { get; set; }
    public long FieldId { get; set; }
    public List<long>? HeroIds { get; set; }
    public int HelperId { get; set; }
}
