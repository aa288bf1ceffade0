/*
 * Ties the starting log to a lobby and season; the ids default to 0, LogInit to null.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Advent.ClientLog;

/// <summary>The body of POST /advent/client/log/advent/raid/prepare.</summary>
public sealed class ClientAdventRaidPrepareRequest
{
    public LogInit? LogInit { get; set; }
    public int AdventLobbyId { get; set; }
    public long SeasonId { get; set; }
}
