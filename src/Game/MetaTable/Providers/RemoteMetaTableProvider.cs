using Game.Services.Delivery;
using QvMetaTable.Base;

namespace Game.MetaTable.Providers;

/// <summary>Reads single table files from a web address, without an archive.</summary>
/// <param name="basePath">The folder of the files.</param>
public sealed class RemoteMetaTableProvider(string basePath) : IMetaFileProvider
{
    private const int LargestTable = 64 << 20;

    public Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct) => Downloads.GetBytes($"{basePath.TrimEnd('/')}/{key}.csv", LargestTable, ct);
}
