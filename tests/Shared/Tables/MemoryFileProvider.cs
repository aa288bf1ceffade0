using System.Text;
using QvMetaTable.Base;

namespace Tests.Shared;

/// <summary>Gives table files from memory and notes which were asked for.</summary>
internal sealed class MemoryFileProvider : IMetaFileProvider
{
    public Dictionary<string, string> Files { get; } = [];

    /// <summary>What a file holds that is not among <see cref="Files"/>; null when it is missing.</summary>
    public string? OtherFiles { get; set; }

    public List<string> Requests { get; } = [];

    public async Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct)
    {
        Requests.Add(key);
        await Task.Yield();
        string? csv = Files.GetValueOrDefault(key, OtherFiles!);
        return csv != null ? Encoding.UTF8.GetBytes(csv) : throw new FileNotFoundException($"{key}.csv is missing.");
    }
}
