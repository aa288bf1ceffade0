namespace QvApiModels.Logs.Mq.Postbox;

/// <summary>Details of an inbox log entry, which travel as JSON in its LogExtraInfo.</summary>
public sealed class PostboxUserLogExtraInfo
{
    public string? Content { get; set; }
    public object? Rewards { get; set; }
    public string? RewardTransactionId { get; set; }
}
