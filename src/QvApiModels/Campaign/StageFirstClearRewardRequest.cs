namespace QvApiModels.Campaign;

/// <summary>The body of POST /campaign/stage/first-clear.</summary>
public sealed class StageFirstClearRewardRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public int StageId { get; set; }
}
