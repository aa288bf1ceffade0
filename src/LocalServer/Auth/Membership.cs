namespace LocalServer.Auth;

/// <summary>The characters of one platform sign-in, stored under the hash of its access token.</summary>
internal sealed class Membership
{
    public Dictionary<int, long> UserIdByRegion { get; set; } = [];
}
