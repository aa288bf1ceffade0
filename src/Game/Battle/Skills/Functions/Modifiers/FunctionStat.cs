using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>
/// Raises or lowers current values of its unit: attack and defence by shares of what they are without any change, rates by thousandths.
/// </summary>
/// <param name="changes">Which value changes, and which number of the skill says by how much.</param>
public class FunctionStat(params (StatType Type, int Value)[] changes) : IApplyFunction, IRevertFunction, IHaveFunction
{
    private readonly long[] _amounts = new long[changes.Length];

    public virtual void Compute(UnitBase? caster, UnitBase target, IReadOnlyList<float> values)
    {
        for (int i = 0; i < changes.Length; i++)
        {
            var (type, value) = changes[i];
            _amounts[i] = Util.AbsCeilToLong(values[value] * GetWhole(target, type));
        }
    }

    public void Apply(UnitBase unit) => Change(unit, 1);

    /// <summary>Gives back exactly what it has taken, even if the unit's values have changed since.</summary>
    public void Revert(UnitBase unit) => Change(unit, -1);

    /// <summary>Of what the skill names a share.</summary>
    protected virtual long GetWhole(UnitBase target, StatType type) => type is StatType.Atk or StatType.Def ? target[StatCategory.Base, type] : 1000;

    private void Change(UnitBase unit, int sign)
    {
        for (int i = 0; i < changes.Length; i++) unit.AddStat(StatCategory.Current, changes[i].Type, sign * _amounts[i]);
    }
}
