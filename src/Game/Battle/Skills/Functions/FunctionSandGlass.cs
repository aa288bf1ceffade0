using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills.Functions;

/// <summary>Mana, and an enemy's attack comes later.</summary>
public sealed class FunctionSandGlass(float applyMpPct, int turn) : FunctionManaCharge(applyMpPct)
{
    public override void Apply(UnitBase unit)
    {
        base.Apply(unit);
        if (unit is FieldUnit enemy) enemy.DelayTurn(turn);
    }
}
