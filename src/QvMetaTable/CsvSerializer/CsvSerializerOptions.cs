namespace QvMetaTable.CsvSerializer;

/// <summary>What row classes leave open.</summary>
public sealed class CsvSerializerOptions
{
    /// <summary>The first number of numbered columns whose declaration names one below 0.</summary>
    public int BaseIdx { get; init; }
}
