using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A row in which the support desk reads a client's report.</summary>
public sealed class AdminClientAdventRaidLog : AdminLogBase
{
    public int AdventLobbyId { get; set; }
    public int SeasonId { get; set; }
}
