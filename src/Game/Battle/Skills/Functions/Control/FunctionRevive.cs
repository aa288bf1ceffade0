using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions.Control;

/// <summary>Brings a unit back.</summary>
public sealed class FunctionRevive(float revivePct) : IApplyFunction
{
    /// <summary>The health with which it comes back. Known when it is applied.</summary>
    public long DeltaHp { get; private set; }

    public void Apply(UnitBase unit)
    {
        unit.Revive(revivePct);
        DeltaHp = unit.CurrentHp;
    }
}
