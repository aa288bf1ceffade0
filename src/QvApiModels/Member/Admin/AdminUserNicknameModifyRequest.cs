namespace QvApiModels.Member.Admin;

/// <summary>Sent to the member service by an administration tool.</summary>
public sealed class AdminUserNicknameModifyRequest
{
    public string? Nickname { get; set; }
}
