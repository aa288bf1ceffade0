using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables.Client;

/// <summary>Where a hero stands on the fate screen.</summary>
[CsvObject]
public sealed class FateSpinePositionData
{
    public int Id { get; init; }

    /// <summary>The hero looks the other way.</summary>
    public bool FateHorizontal { get; init; }
    public float FatePosX { get; init; }
    public float FatePosY { get; init; }
    public float FateScale { get; init; }
}
