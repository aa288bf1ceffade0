/*
 * Sets damage from the target's base health and shifts its current attack for as long as the
 * effect lasts. Compute must run before Apply, since it fills both amounts; Revert takes back the
 * attack alone, not the health.
 */
using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions;

/// <summary>Costs health and gives attack.</summary>
public sealed class FunctionDamageAtk : FunctionDamage, IRevertFunction, IHaveFunction
{
    private long _atk;

    public void Compute(UnitBase? caster, UnitBase target, IReadOnlyList<float> values)
    {
        Damage = Util.AbsCeilToLong(values[0] * target[StatCategory.Base, StatType.Hp]);
        _atk = Util.AbsCeilToLong(values[1] * target[StatCategory.Base, StatType.Atk]);
    }

    public override void Apply(UnitBase unit)
    {
        base.Apply(unit);
        unit.AddStat(StatCategory.Current, StatType.Atk, _atk);
    }

    public void Revert(UnitBase unit) => unit.AddStat(StatCategory.Current, StatType.Atk, -_atk);
}
