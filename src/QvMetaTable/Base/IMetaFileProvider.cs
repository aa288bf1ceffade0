namespace QvMetaTable.Base;

/// <summary>Where table files come from: a folder, an unpacked archive, a web address.</summary>
public interface IMetaFileProvider
{
    /// <summary>Gives the bytes of the table file <paramref name="key"/> (its name without extension). A file that cannot be had is an error.</summary>
    Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct);
}
