/*
 * Orders a package without the receipt and payment id that CashPackagePurchaseRequest carries, so
 * its log text leaves no member out.
 */
namespace QvApiModels.Store;

/// <summary>The body of POST /store/package/purchase.</summary>
public sealed class PackagePurchaseRequest : ITransactional
{
    [Required] public int PackageProductId { get; set; }
    [Required] public string? TransactionId { get; set; }
    [Required] public StoreType StoreType { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
