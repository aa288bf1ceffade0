/*
 * Reports one tournament pairing with the position of both sides. It derives from no base message,
 * so it declares its own type code, region, user and trace data.
 */
using QvApiModels.League.TopHonor;

namespace QvApiModels.Logs.Mq.League;

/// <summary>A message of the league service for the log queue.</summary>
public sealed class TopHonorTournamentMatchLog
{
    /// <summary>
    /// Read-only and not virtual, so the code is fixed for this type.
    /// </summary>
    public int TypeCode => LogType.TOP_HONOR_TOURNAMENT_MATCH;

    public long Season { get; set; }
    public int Region { get; set; }
    public int Position { get; set; }
    public TournamentLevel TournamentLevel { get; set; }
    public int Level { get; set; }
    public long UserId { get; set; }
    public long OpponentUserId { get; set; }
    public int OpponentPosition { get; set; }
    public string? TraceId { get; set; }
    public long RequestedAt { get; set; }
}
