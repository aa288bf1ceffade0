using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A row in which the support desk reads a client's report.</summary>
public sealed class AdminClientTopHonorLog : AdminLogBase
{
    public string? TopHonorType { get; set; }
    public long OpponentId { get; set; }
}
