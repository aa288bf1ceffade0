using System.Security.Cryptography;

namespace QvSdk.Util;

/// <summary>The checksum of the "Content-MD5" header. It shows damage on the way; it signs nothing.</summary>
public static class Crypto
{
    public static string GetBase64OfMD5(ReadOnlySpan<byte> input) => Convert.ToBase64String(MD5.HashData(input));
}
