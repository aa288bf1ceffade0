namespace QvApiModels.Inventory.Admin;

/// <summary>Sent to the inventory service by an administration tool.</summary>
public sealed class DeleteAllRequest
{
    public long UserId { get; set; }
}
