namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/store/purchase/ancient.</summary>
public sealed class AncientShopPurchaseRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public int ProductId { get; set; }
}
