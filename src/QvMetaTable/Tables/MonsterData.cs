using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An enemy.</summary>
[CsvObject]
public sealed partial class MonsterData
{
    public int Id { get; init; }
    public ColorType ColorType { get; init; }
    [Plain] public int ResourceId { get; init; }
    [StringKey] public string? StrName { get; init; }
    public ClassType ClassType { get; init; }
    public SpeciesType SpeciesType { get; init; }
    public BirthGrade BirthGrade { get; init; }

    /// <summary>Whether the monster shows itself as a figure or as an illustration.</summary>
    public ResourceType FieldResourceType { get; init; }
    [RowKey("unit_stat_data")] public int StatId { get; init; }

    /// <summary>Rows of active_skill_data. 0 for none.</summary>
    public int ActiveNormal { get; init; }
    public int ActiveDef { get; init; }

    /// <summary>Rows of passive_skill_data. 0 for none.</summary>
    public int Passive1 { get; init; }
    public int Passive2 { get; init; }
    public int Passive3 { get; init; }
    [RowKey("unit_spine_data")] public int SpineId { get; init; }

    /// <summary>The effect with which the monster appears.</summary>
    [LayoutName("FX/fx_ingame/fx_summon/{0}")] public string? SummonFx { get; init; }
    [LayoutName("FX/fx_ingame/fx_death/{0}")] public string? DeathFx { get; init; }
}
