namespace QvApiModels.Member.Admin;

/// <summary>Sent to the member service by an administration tool.</summary>
public sealed class DeleteExpRequest
{
    public long UserId { get; set; }
}
