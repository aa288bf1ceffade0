/*
 * Reports the boss through LogAdventRaid where the field result has LogEnemy; IsClear stays false
 * unless it is set.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Advent.ClientLog;

/// <summary>The body of POST /advent/client/log/advent/raid/result.</summary>
public sealed class ClientAdventRaidResultRequest
{
    public bool IsClear { get; set; }
    public LogUpdate? LogUpdate { get; set; }
    public LogAdventRaid? LogAdventRaid { get; set; }
}
