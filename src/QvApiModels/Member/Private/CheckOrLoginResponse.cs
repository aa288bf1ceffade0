using QvApiModels.Auth;

namespace QvApiModels.Member.Private;

/// <summary>The member service's answer to another service.</summary>
public sealed class CheckOrLoginResponse
{
    public Ban? Ban { get; set; }
    public User? User { get; set; }
}
