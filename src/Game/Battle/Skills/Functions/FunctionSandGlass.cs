using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>An enemy's attack comes later, and mana is given or taken.</summary>
public sealed class FunctionSandGlass(float applyMpPct, int turn) : FunctionManaCharge(applyMpPct)
{
    public override void Apply(UnitBase unit)
    {
        base.Apply(unit);
        if (unit is not FieldUnit enemy) return;
        enemy.DelayTurn(turn);
        enemy.ShowTurn();
    }
}
