using System.Security.Cryptography;

namespace LocalServer;

/// <summary>Chance from the system's cryptographic source.</summary>
internal sealed class SecureDice : Dice
{
    public static SecureDice Shared { get; } = new();

    protected override ulong Next()
    {
        Span<byte> bytes = stackalloc byte[sizeof(ulong)];
        RandomNumberGenerator.Fill(bytes);
        return BitConverter.ToUInt64(bytes);
    }
}
