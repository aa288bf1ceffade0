using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>How a battle field changes the heroes on it. A rate of 0.1 adds a tenth.</summary>
[CsvObject]
public sealed class FieldUnitStatRateData
{
    public StatRateType Id { get; init; }

    /// <summary>Guild members may choose the field for a duel.</summary>
    public bool DuelList { get; init; }
    [SpriteName] public string? IconName { get; init; }
    [SpriteName] public string? BgName { get; init; }
    [StringKey] public string? StrName { get; init; }
    public float FieldUnitStatRateAtk { get; init; }
    public float FieldUnitStatRateDef { get; init; }
    public float FieldUnitStatRateHp { get; init; }
    public float FieldUnitStatRateMaxMana { get; init; }

    /// <summary>The chance that an attack goes to the hero with the least health, from 0 to 1.</summary>
    public float FieldUnitHpLowestTargetingProb { get; init; }
}
