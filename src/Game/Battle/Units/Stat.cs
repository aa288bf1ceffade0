using Game.Services;
using QvCore.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Units;

/// <summary>The values of a unit. Rates are thousandths.</summary>
public sealed class Stat
{
    private readonly long[] _values = new long[(int)StatType.Length];

    public Stat(Func<StatType, long> getValue)
    {
        for (var type = StatType.Hp; type < StatType.Length; type++) this[type] = getValue(type);
    }

    /// <summary>The values of a row at a level.</summary>
    public Stat(UnitStatData row, int level)
        : this(type => new UnitStatCustomData(row).GetValue(type, level))
    {
    }

    public long this[StatType type]
    {
        get => _values[(int)type];
        set => _values[(int)type] = value;
    }

    /// <summary>Changes all values by one factor, rounded away from zero.</summary>
    public void Mul(float scalar)
    {
        for (int i = 0; i < _values.Length; i++) _values[i] = Util.AbsCeilToLong(_values[i] * scalar);
    }

    public Stat Clone() => new(type => this[type]);
}
