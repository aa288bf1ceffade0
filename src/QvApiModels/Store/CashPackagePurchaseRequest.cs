namespace QvApiModels.Store;

/// <summary>The body of POST /store/package/purchase-type-cash.</summary>
public sealed class CashPackagePurchaseRequest : ITransactional
{
    /// <summary>The package's shop id, or -1 when an unfinished purchase is completed and nobody knows it.</summary>
    [Required] public int PackageProductId { get; set; }

    [Required] public string? StoreProductId { get; set; }
    [Required] public string? TransactionId { get; set; }
    [Required] public StoreType StoreType { get; set; }
    [Required] public string? PayId { get; set; }
    [Required] public string? AppId { get; set; }
    [Required] public string? VeskMemberId { get; set; }
    [Required] public string? Receipt { get; set; }
    public string? ErrorCode { get; set; }
    public string? WrongMember { get; set; }

    /// <summary>Without the receipt, with which anybody could claim the purchase.</summary>
    public override string ToString() => TextForm.WithCommasExcept(this, nameof(Receipt));
}
