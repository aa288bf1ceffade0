/*
 * Describes a purchase to be checked, not made, so it carries no transaction id. Only
 * CustomItemIds may be left out.
 */
namespace QvApiModels.Store;

/// <summary>The body of POST /store/package/purchase-validate.</summary>
public sealed class PurchaseValidateRequest
{
    [Required] public int ShopId { get; set; }
    [Required] public StoreType StoreType { get; set; }
    [Required] public string? ProductId { get; set; }
    public List<int>? CustomItemIds { get; set; }
}
