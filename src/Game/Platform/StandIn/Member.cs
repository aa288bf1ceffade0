using System.Security.Cryptography;
using System.Text;

namespace Game.Platform.StandIn;

/// <summary>A member of the platform. Whoever has the token is that member for the game's server at home, so it never changes, and nobody else is shown it.</summary>
internal sealed class Member
{
    public int Id { get; set; }

    public string Token { get; set; } = RandomNumberGenerator.GetHexString(64, lowercase: true);

    public string Nation { get; set; } = "";

    public long CreatedAt { get; set; }

    public long LastSignInAt { get; set; }

    /// <summary>The account of each provider that leads to this member. A guest has none.</summary>
    public Dictionary<string, string> Links { get; set; } = [];

    /// <summary>The token for somebody else's server, always the same one. It opens no other, and the one for home cannot be had from it.</summary>
    public string TokenFor(string server) => Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(Token), Encoding.UTF8.GetBytes(server)));
}
