using Game.Battle.Units;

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
