/*
 * Names the package by ShopId, which PackageExpiry carries too, and the claim by its transaction
 * id.
 */
namespace QvApiModels.Store;

/// <summary>The body of POST /store/package/period-receive.</summary>
public sealed class PeriodPackageReceiveRequest : ITransactional
{
    [Required] public int ShopId { get; set; }
    [Required] public string? TransactionId { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
