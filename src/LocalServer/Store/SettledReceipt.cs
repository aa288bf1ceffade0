namespace LocalServer.Store;

/// <summary>The mark that a payment has brought its goods. It is stored for the whole world, under the payment's id.</summary>
internal sealed class SettledReceipt
{
    public int PackageId { get; set; }
    public long SettledAt { get; set; }
}
