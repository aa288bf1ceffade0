namespace QvApiModels.Store;

/// <summary>The body of POST /store/shop-type/{0}/goods-id/{1}/product-slot/{2}/purchase.</summary>
public sealed class PurchaseRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
}
