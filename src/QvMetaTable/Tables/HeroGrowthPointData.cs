using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>The growth points that heroes of a birth grade earn.</summary>
[CsvObject]
public sealed class HeroGrowthPointData
{
    public int Id { get; init; }
    public BirthGrade BirthGrade { get; init; }

    /// <summary>Points for getting such a hero for the first time.</summary>
    public uint HeroFirst { get; init; }
    public uint HeroPromote1 { get; init; }
    public uint HeroPromote2 { get; init; }
    public uint HeroPromote3 { get; init; }
    public uint HeroPromote4 { get; init; }
    public uint HeroPromote5 { get; init; }
    public uint HeroPromote6 { get; init; }
}
