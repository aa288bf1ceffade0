using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace QvApiModels.Auth;

/// <summary>
/// How the sign-in platform and the game's server speak of a member. Both know the access token; what they name instead is worked out from it one
/// way, so that nobody gets in by having read it, and nobody without the token can guess it.
/// </summary>
public static class MemberKey
{
    private const int DigitsOfNumber = 16;

    /// <summary>What the server keeps a member's players under.</summary>
    public static string Of(string accessToken) => Hash(accessToken);

    /// <summary>The member's id where the platform reports that an account leads to them already. Never negative.</summary>
    public static long NumberOf(string key) => long.Parse(key.AsSpan(0, DigitsOfNumber), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) & long.MaxValue;

    /// <summary>Who paid, in the store's receipts. These go to others too, so the key cannot be had from it.</summary>
    public static string PayerOf(string key) => Hash(key);

    private static string Hash(string secret) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
