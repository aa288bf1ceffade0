using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>The stats of a unit. Rates are thousandths.</summary>
[CsvObject]
public sealed partial class UnitStatData
{
    public int Id { get; init; }
    public int MinAtk { get; init; }

    /// <summary>Growth with each level above 1, in thousandths of MinAtk. Defence and health grow the same way.</summary>
    public int LevelupAtkRateF3 { get; init; }
    public int MinDef { get; init; }
    public int LevelupDefRateF3 { get; init; }
    public int MinHp { get; init; }
    public int LevelupHpRateF3 { get; init; }
    public int CriticalChanceRateF3 { get; init; }
    public int CriticalDamageRateF3 { get; init; }
    public int AccuracyRateF3 { get; init; }
    public int DodgeRateF3 { get; init; }
    public int MaxMana { get; init; }

    /// <summary>Turns from one attack to the next.</summary>
    public int AttackTurn { get; init; }
}
