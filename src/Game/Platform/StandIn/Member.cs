using System.Security.Cryptography;

namespace Game.Platform.StandIn;

/// <summary>A member of the platform. Whoever has the token is that member for the game's server, so it never changes and is never shown.</summary>
internal sealed class Member
{
    public int Id { get; set; }

    public string Token { get; set; } = RandomNumberGenerator.GetHexString(64, lowercase: true);

    public string Nation { get; set; } = "";

    public long CreatedAt { get; set; }

    public long LastSignInAt { get; set; }

    /// <summary>The account of each provider that leads to this member. A guest has none.</summary>
    public Dictionary<string, string> Links { get; set; } = [];
}
