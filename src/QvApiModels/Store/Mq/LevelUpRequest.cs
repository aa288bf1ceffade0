namespace QvApiModels.Store.Mq;

/// <summary>A queued message for the store service.</summary>
public sealed class LevelUpRequest : ITransactional
{
    public long UserId { get; set; }
    public int region { get; set; }
    public string? TransactionId { get; set; }
    public int PrevUserLevel { get; set; }
    public int CurrentUserLevel { get; set; }
}
