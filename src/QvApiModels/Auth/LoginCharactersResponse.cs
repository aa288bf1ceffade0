using QvApiModels.Member;

namespace QvApiModels.Auth;

/// <summary>The answer to POST /auth/userList.</summary>
public sealed class LoginCharactersResponse
{
    public List<UserRegion>? Users { get; set; }
}
