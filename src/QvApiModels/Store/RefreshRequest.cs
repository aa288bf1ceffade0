namespace QvApiModels.Store;

/// <summary>The body of POST /store/shop-type/{0}/refresh.</summary>
public sealed class RefreshRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
}
