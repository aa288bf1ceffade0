namespace QvApiModels.Auth;

/// <summary>The body of POST /auth/login.</summary>
public sealed class LoginRequest
{
    [Required] public string? AccessToken { get; set; }
    public StoreType? StoreType { get; set; }
    public string? AppVersion { get; set; }
    [Required] public int Region { get; set; }
    public string? ExtraInfo { get; set; }
}
