namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/rank/.</summary>
public sealed class AdventRankRequest
{
    public int AdventLobbyId { get; set; }
}
