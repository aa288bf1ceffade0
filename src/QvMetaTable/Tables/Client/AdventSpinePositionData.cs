using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>Where a figure stands on the advent screens.</summary>
[CsvObject]
public sealed class AdventSpinePositionData
{
    public int Id { get; init; }
    public float Scale { get; init; }
    public float PosX { get; init; }
    public float PosY { get; init; }

    /// <summary>The figure looks the other way.</summary>
    public bool Horizontal { get; init; }

    /// <summary>Runs over and over; none when empty.</summary>
    [Plain] public string? StartAnimation { get; init; }
}
