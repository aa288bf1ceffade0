/*
 * Pairs a turn's log with its enemies; both are nullable, so a reader must check each.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Advent.ClientLog;

/// <summary>The body of POST /advent/client/log/advent/field/wave.</summary>
public sealed class ClientAdventFieldUpdateRequest
{
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
