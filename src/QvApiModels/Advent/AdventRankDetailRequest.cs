namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/rank/detail.</summary>
public sealed class AdventRankDetailRequest
{
    public long UserId { get; set; }
    public int AdventLobbyId { get; set; }
}
