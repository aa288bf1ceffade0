using System.Text.Json;
using QvApiModels.Auth;
using QvApiModels.Endpoints;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of signing in and out.</summary>
public sealed class Auth(QvClientImpl client)
{
    /// <summary>Lists the account's characters without logging in.</summary>
    public Task<LoginCharactersResponse> LoginAsync(string? accessToken) => client.SendAsync(AuthApi.UserList, new() { AccessToken = accessToken });

    /// <summary>Opens the session that all later calls carry. A login that fails leaves the old one.</summary>
    public async Task<LoginResponse> LoginAsync(string? accessToken, StoreType? storeType, string? appVersion, int region, string? extraInfo)
    {
        LoginResponse answer = await client.SendAsync(AuthApi.Login, new()
        {
            AccessToken = accessToken,
            StoreType = storeType,
            AppVersion = appVersion,
            Region = region,
            ExtraInfo = extraInfo,
        });
        if (answer == null)
        {
            throw new JsonException("The answer to the login has no value.");
        }

        // Under maintenance or a ban the answer may name no session.
        client.SessionId = answer.SessionId;
        return answer;
    }

    public Task LogoutAsync() => client.CallAsync(AuthApi.Logout);
}
