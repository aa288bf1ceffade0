using System.Security.Cryptography;
using QvApiModels.Store;

namespace LocalServer.Store;

/// <summary>Players with a folder of their own have a store of their own. The server trusts those whose keys lie beside its own.</summary>
internal static class StoreKeys
{
    /// <summary>What the store has signed, or null when none that is known has.</summary>
    public static StoreReceipt? Check(ServerOptions options, string? receipt) => Find(options, key => StoreReceipt.Read(receipt, key));

    /// <summary>Whether the server can deliver what is paid for in this store. An older client does not name its own.</summary>
    public static bool Knows(ServerOptions options, string? store) => store == null || Find(options, key => StoreReceipt.NameOf(key) == store ? store : null) != null;

    private static T? Find<T>(ServerOptions options, Func<ECDsa, T?> look) where T : class
    {
        if (options.StoreKeyFile is not { } own || Path.GetDirectoryName(Path.GetFullPath(own)) is not { } folder) return null;
        foreach (string file in Directory.EnumerateFiles(folder, $"{Path.GetFileNameWithoutExtension(own)}*{Path.GetExtension(own)}"))
        {
            using var key = ECDsa.Create();
            try
            {
                key.ImportFromPem(File.ReadAllText(file));
            }
            catch (Exception fault) when (fault is ArgumentException or CryptographicException or IOException)
            {
                // They are copied by hand, and one that is broken must not shut the shop for everybody else.
                options.LogError($"{file} is no store's key: {fault.Message}");
                continue;
            }

            if (look(key) is { } found) return found;
        }

        return null;
    }
}
