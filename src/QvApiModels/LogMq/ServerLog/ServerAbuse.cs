using QvApiModels.LogMq.Common;
using QvApiModels.Logs.Abuse;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class ServerAbuse : BaseLog
{
    public AbuseContentType AbuseContentType { get; set; }
    public AbuseType AbuseType { get; set; }
    public AbuseReason AbuseReason { get; set; }
    public string? Content { get; set; }
}
