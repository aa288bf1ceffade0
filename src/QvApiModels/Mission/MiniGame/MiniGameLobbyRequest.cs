using QvApiModels.Event.Enums;

namespace QvApiModels.Mission.MiniGame;

/// <summary>The body of POST /mission/minigame/lobby.</summary>
public sealed class MiniGameLobbyRequest
{
    public EventType EventType { get; set; }
    public int GroupNum { get; set; }
}
