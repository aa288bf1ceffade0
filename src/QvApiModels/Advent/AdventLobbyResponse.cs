namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/lobby.</summary>
public sealed class AdventLobbyResponse
{
    public List<AdventLobby>? Lobbies { get; set; }
}
