/*
 * Holds the two log parts without a stage id or outcome; each may be null on arrival.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Campaign.ClientLog;

/// <summary>The body of POST /campaign/client/log/challengetower/wave.</summary>
public sealed class ClientChallengeTowerUpdateRequest
{
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
