using QvApiModels.Mission.MiniGame;

namespace Game.Data;

/// <content>The game of finding the way.</content>
public sealed partial class EventDataManager
{
    public MiniGameLobbyResponse? MiniGameLobbyResponse { get; private set; }

    /// <summary>Protects the score on its way to the server. Each game has another.</summary>
    public string? MiniGamePublicKey { get; set; }

    public void SetMiniGameLobbyResponse(MiniGameLobbyResponse? response) => MiniGameLobbyResponse = response ?? MiniGameLobbyResponse;
}
