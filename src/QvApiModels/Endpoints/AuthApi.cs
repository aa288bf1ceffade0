using QvApiModels.Auth;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of signing in and out.</summary>
public static class AuthApi
{
    public static readonly Endpoint<LoginCharactersRequest, LoginCharactersResponse> UserList =
        new("POST", "/auth/userList");

    public static readonly Endpoint<LoginRequest, LoginResponse> Login =
        new("POST", "/auth/login") { SendsSession = false };

    public static readonly Endpoint<Nothing, Nothing> Logout =
        new("POST", "/auth/logout");
}
