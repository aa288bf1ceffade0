/*
 * Reports how a play went as plain numbers for the log; the score sent for the result travels
 * separately, encrypted, in FindWayResultRequest.
 */
namespace QvApiModels.Mission.ClientLog;

/// <summary>The body of POST /mission/client/log/minigame/findway/update.</summary>
public sealed class ClientFindWayUpdateRequest
{
    public string? LogTraceId { get; set; }
    public bool IsClear { get; set; }
    public int RecordTime { get; set; }
    public int InputCount { get; set; }
    public int CorrectCount { get; set; }
    public int MaxCombo { get; set; }
    public int Point { get; set; }
}
