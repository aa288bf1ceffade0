namespace QvApiModels.Member.Admin;

/// <summary>Sent to the member service by an administration tool.</summary>
public sealed class AdminUserRequest
{
    public long? VeskMemberId { get; set; }
    public long? UserId { get; set; }
    public string? Nickname { get; set; }
}
