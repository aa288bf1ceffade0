/*
 * Gives the stage beside the starting log; an omitted StageId reads as 0, an omitted log as null.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Campaign.ClientLog;

/// <summary>The body of POST /campaign/client/log/skyisland/prepare.</summary>
public sealed class ClientSkyIslandPrepareRequest
{
    public LogInit? LogInit { get; set; }
    public int StageId { get; set; }
}
