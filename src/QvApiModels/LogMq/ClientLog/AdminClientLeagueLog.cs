using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A row in which the support desk reads a client's report.</summary>
public sealed class AdminClientLeagueLog : AdminLogBase
{
    public long OpponentId { get; set; }
}
