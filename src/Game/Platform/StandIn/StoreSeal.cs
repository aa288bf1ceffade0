using System.Security.Cryptography;
using QvApiModels.Store;
using QvEngine.Storage;

namespace Game.Platform.StandIn;

/// <summary>
/// The store's signature. Its key is made on this computer and stays in a file of the player; the game's server gets the public half, so that
/// it delivers only what this store has sold.
/// </summary>
public static class StoreSeal
{
    private const string PrivateKey = "store.key";
    private const string PublicKey = "store.pub";

    /// <summary>What a server needs to check receipts. The file appears with the first purchase.</summary>
    public static string PublicKeyFile => PlayerFiles.PathOf(PublicKey);

    /// <summary>Null when the key cannot be kept: a receipt that nobody can check later is worth nothing.</summary>
    internal static string? Sign(StoreReceipt receipt)
    {
        using var key = PlayerFiles.Read(PrivateKey, Import) ?? ECDsa.Create(ECCurve.NamedCurves.nistP256);
        bool isKept = File.Exists(PlayerFiles.PathOf(PrivateKey)) || PlayerFiles.Write(PrivateKey, key.ExportPkcs8PrivateKeyPem());
        return isKept && PlayerFiles.Write(PublicKey, key.ExportSubjectPublicKeyInfoPem()) ? receipt.Sign(key) : null;
    }

    private static ECDsa Import(string pem)
    {
        var key = ECDsa.Create();
        key.ImportFromPem(pem);
        return key;
    }
}
