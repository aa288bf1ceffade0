namespace QvApiModels.Auth;

/// <summary>The body of POST /auth/userList.</summary>
public sealed class LoginCharactersRequest
{
    [Required] public string? AccessToken { get; set; }
}
