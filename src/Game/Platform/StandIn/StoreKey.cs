using System.Security.Cryptography;

namespace Game.Platform.StandIn;

/// <summary>The store's private key, as its file has it.</summary>
internal sealed class StoreKey
{
    /// <summary>A new key.</summary>
    public StoreKey()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        Pem = key.ExportPkcs8PrivateKeyPem();
    }

    /// <exception cref="ArgumentException">The text is no key.</exception>
    public StoreKey(string pem)
    {
        Pem = pem;
        Open().Dispose();
    }

    public string Pem { get; }

    public ECDsa Open()
    {
        var key = ECDsa.Create();
        key.ImportFromPem(Pem);
        return key;
    }
}
