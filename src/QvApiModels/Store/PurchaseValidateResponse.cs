namespace QvApiModels.Store;

/// <summary>The answer to GET /store/package/purchase-validate/{0} and POST /store/package/purchase-validate.</summary>
public sealed class PurchaseValidateResponse
{
    public int ShopId { get; set; }
    public bool Validate { get; set; }
}
