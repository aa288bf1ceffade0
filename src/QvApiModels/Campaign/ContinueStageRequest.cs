namespace QvApiModels.Campaign;

/// <summary>The body of POST /campaign/stage/continue.</summary>
public sealed class ContinueStageRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public int StageId { get; set; }
}
