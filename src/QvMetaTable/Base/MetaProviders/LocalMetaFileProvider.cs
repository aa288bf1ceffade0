namespace QvMetaTable.Base.MetaProviders;

/// <summary>Reads table files from a folder.</summary>
public sealed class LocalMetaFileProvider(string basePath) : IMetaFileProvider
{
    public Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct) =>
        File.ReadAllBytesAsync(Path.Combine(basePath, key + ".csv"), ct);
}
