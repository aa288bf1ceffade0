/*
 * Has the same two log parts as the raid result, but no outcome flag; either may be null.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Advent.ClientLog;

/// <summary>The body of POST /advent/client/log/advent/raid/update.</summary>
public sealed class ClientAdventRaidUpdateRequest
{
    public LogUpdate? LogUpdate { get; set; }
    public LogAdventRaid? LogAdventRaid { get; set; }
}
