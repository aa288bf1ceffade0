using QvApiModels.Event.Enums;

namespace QvApiModels.Mission.MiniGame;

/// <summary>The body of POST /mission/minigame/findway/prepare.</summary>
public sealed class FindWayPrepareRequest
{
    public EventType EventType { get; set; }
    public int GroupNum { get; set; }
}
