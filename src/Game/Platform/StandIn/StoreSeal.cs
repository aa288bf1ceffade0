using System.Security.Cryptography;
using QvApiModels.Store;
using QvEngine.Storage;

namespace Game.Platform.StandIn;

/// <summary>
/// The store's signature. Its key is made on this computer and stays in a file of the player; the game's server gets the public half, so that
/// it delivers only what this store has sold. Without the key nothing that was paid for could be delivered any more, so it has a copy.
/// </summary>
public static class StoreSeal
{
    private const string PublicKey = "store.pub";

    private static readonly KeptFile<StoreKey> Kept = new("store.key", static pem => new StoreKey(pem), static key => key.Pem);

    /// <summary>What a server needs to check receipts. The file appears with the first sign-in.</summary>
    public static string PublicKeyFile => PlayerFiles.PathOf(PublicKey);

    /// <summary>The same for the key and its public half. Null when the key cannot be kept.</summary>
    internal static string? Name
    {
        get
        {
            using ECDsa? key = Open();
            return key == null ? null : StoreReceipt.NameOf(key);
        }
    }

    /// <summary>Null when the key cannot be kept: a receipt that nobody can check later is worth nothing.</summary>
    internal static string? Sign(StoreReceipt receipt)
    {
        using ECDsa? key = Open();
        return key == null ? null : receipt.Sign(key);
    }

    private static ECDsa? Open()
    {
        ECDsa key = Kept.Value.Open();
        string half = key.ExportSubjectPublicKeyInfoPem();
        bool isKept = (Kept.IsThere || Kept.Save()) && (PlayerFiles.Read(PublicKey, static text => text) == half || PlayerFiles.Write(PublicKey, half));
        if (isKept) return key;
        key.Dispose();
        return null;
    }
}
