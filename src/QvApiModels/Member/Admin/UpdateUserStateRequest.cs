namespace QvApiModels.Member.Admin;

/// <summary>Sent to the member service by an administration tool.</summary>
public sealed class UpdateUserStateRequest
{
    public long UserId { get; set; }
    public UserState UserState { get; set; }
}
