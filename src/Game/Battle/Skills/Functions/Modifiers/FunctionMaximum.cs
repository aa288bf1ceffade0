using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Raises or lowers the most that its unit can have of something, and what it has of it by the same share.</summary>
public abstract class FunctionMaximum(StatType type, float pct) : IApplyFunction, IRevertFunction, IHaveFunction
{
    private long _added;

    public void Apply(UnitBase unit)
    {
        long current = unit[StatCategory.Current, type];
        long max = unit[StatCategory.Base, type];
        _added = Util.AbsCeilToLong((pct + 1) * max) - max;
        unit.AddStat(StatCategory.Current, type, Util.AbsCeilToLong((pct + 1) * current) - current);
        unit.AddStat(StatCategory.Base, type, _added);
    }

    public void Revert(UnitBase unit)
    {
        unit.AddStat(StatCategory.Base, type, -_added);
        long current = unit[StatCategory.Current, type];

        // What was lowered to nothing cannot be worked out again: it stays. Single precision would lose a point, since 600 / 1.2 is a little below 500 there.
        if (pct > -1 && CanShrink(current)) unit.AddStat(StatCategory.Current, type, (long)(current / (1 + (decimal)pct)) - current);
    }

    protected virtual bool CanShrink(long current) => true;
}
