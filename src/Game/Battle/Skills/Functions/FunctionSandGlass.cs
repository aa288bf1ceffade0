using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Mana, and an enemy's attack comes later.</summary>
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
