using System.Collections.Concurrent;
using System.Reflection.Metadata;
using System.Security.Cryptography;

namespace ContentBuilder;

/// <summary>
/// Fingerprints of the code that painted something. The symbol file beside an assembly holds a checksum of every source file,
/// so a change to a sound does not paint the pictures anew.
/// </summary>
internal static class CodeStamps
{
    private static readonly ConcurrentDictionary<string, string> Known = new();

    /// <param name="folder">A folder below <c>src</c>, such as "ContentBuilder/Art".</param>
    public static string Of(string folder) => Known.GetOrAdd(folder, Read);

    private static string Read(string folder)
    {
        string assembly = folder.Split('/')[0];
        string symbols = Path.Combine(AppContext.BaseDirectory, assembly + ".pdb");
        using var provider = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(symbols));
        var reader = provider.GetMetadataReader();
        var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        int count = 0;
        foreach (var handle in reader.Documents)
        {
            var document = reader.GetDocument(handle);
            if (!reader.GetString(document.Name).Replace('\\', '/').Contains($"/{folder}/", StringComparison.Ordinal)) continue;
            hash.AppendData(reader.GetBlobBytes(document.Hash));
            count++;
        }
        if (count == 0) throw new ArgumentException($"no code in src/{folder}: correct the job's Code", nameof(folder));
        return Convert.ToHexString(hash.GetHashAndReset(), 0, 8);
    }
}
