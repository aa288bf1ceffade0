using QvApiModels.Event.Enums;

namespace QvApiModels.Mission.MiniGame;

/// <summary>The body of POST /mission/minigame/findway/result.</summary>
public sealed class FindWayResultRequest : ITransactional
{
    public string? TransactionId { get; set; }

    /// <summary>The score as decimal text, encrypted with the play's key, in Base64.</summary>
    public string? RsaPoint { get; set; }

    public EventType EventType { get; set; }
    public int GroupNum { get; set; }
}
