using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>Where up to five enemies stand. Sizes and places are those of the battle field.</summary>
[CsvObject]
public sealed class UnitFormationData
{
    public int Id { get; init; }

    /// <summary>The centre of the place.</summary>
    public int Unit1PosX { get; init; }
    public int Unit1PosY { get; init; }
    public int Unit2PosX { get; init; }
    public int Unit2PosY { get; init; }
    public int Unit3PosX { get; init; }
    public int Unit3PosY { get; init; }
    public int Unit4PosX { get; init; }
    public int Unit4PosY { get; init; }
    public int Unit5PosX { get; init; }
    public int Unit5PosY { get; init; }

    /// <summary>How many of the places are used, from the first.</summary>
    public int Count { get; init; }
    public int Unit1SizeX { get; init; }
    public int Unit2SizeX { get; init; }
    public int Unit3SizeX { get; init; }
    public int Unit4SizeX { get; init; }
    public int Unit5SizeX { get; init; }
    public bool BustUnit { get; init; }
}
