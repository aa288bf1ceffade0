/*
 * Carries a trace id, a group and a game count; ClientFindWayUpdateRequest has a LogTraceId too.
 */
namespace QvApiModels.Mission.ClientLog;

/// <summary>The body of POST /mission/client/log/minigame/findway/prepare.</summary>
public sealed class ClientFindWayPrepareRequest
{
    public string? LogTraceId { get; set; }
    public int GroupNum { get; set; }
    public int GameCount { get; set; }
}
