namespace QvApiModels.Member.Private;

/// <summary>The member service's answer to another service.</summary>
public sealed class CheckOrUserListResponse
{
    public List<UserRegion>? User { get; set; } = [];
}
