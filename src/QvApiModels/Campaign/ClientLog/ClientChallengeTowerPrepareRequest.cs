/*
 * Has the same shape as the campaign's prepare body, but is a separate type for its own endpoint.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Campaign.ClientLog;

/// <summary>The body of POST /campaign/client/log/challengetower/prepare.</summary>
public sealed class ClientChallengeTowerPrepareRequest
{
    public LogInit? LogInit { get; set; }
    public int StageId { get; set; }
}
