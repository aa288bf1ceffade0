namespace QvApiModels.Auth.Private;

/// <summary>A token and whose it is, between services.</summary>
public sealed class UserJwt
{
    public string? Token { get; set; }
    public long UserId { get; set; }

    public static UserJwt Create(string token, long userId) =>
        new() { Token = token, UserId = userId };
}
