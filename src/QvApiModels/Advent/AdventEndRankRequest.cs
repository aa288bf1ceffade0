namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/rank/end.</summary>
public sealed class AdventEndRankRequest
{
    public int AdventLobbyId { get; set; }
}
