/*
 * Joins the outcome flag to two log parts; either part may be null, and IsClear is false unless
 * set.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Advent.ClientLog;

/// <summary>The body of POST /advent/client/log/advent/field/result.</summary>
public sealed class ClientAdventFieldResultRequest
{
    public bool IsClear { get; set; }
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
