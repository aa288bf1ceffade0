using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerAdventFieldLog : AdminLogBase
{
    public int AdventId { get; set; }
    public long SeasonId { get; set; }
    public string? Difficulty { get; set; }
    public long FieldId { get; set; }
    public List<long>? HeroIds { get; set; }
    public int HelperId { get; set; }
    public int RewardId { get; set; }
}
