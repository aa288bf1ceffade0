namespace Game.Lobby;

/// <summary>The five places of the lobby, in the order of their tabs.</summary>
public enum LobbyBottomContentType
{
    None = -1,
    Territory,
    Outside,
    Campaign,
    Heroes,
    Community,
}
