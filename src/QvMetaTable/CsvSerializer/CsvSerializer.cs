namespace QvMetaTable.CsvSerializer;

/// <summary>Turns table files into rows.</summary>
public sealed class CsvSerializer(CsvSerializerOptions options)
{
    public CsvSerializer()
        : this(DefaultOptions)
    {
    }

    public static CsvSerializerOptions DefaultOptions { get; } = new();

    /// <inheritdoc cref="GenericCsvDeserializer{T}.Deserialize"/>
    public List<T> Deserialize<T>(ReadOnlySpan<byte> data, string fileName, bool throwExceptionIfError = true) where T : class, new() =>
        CsvSerializerResolver.Current.GetSerializer<T>() is { } own
            ? own.Deserialize(data)
            : GenericCsvDeserializer<T>.Deserialize(data, fileName, throwExceptionIfError, options.BaseIdx);
}
