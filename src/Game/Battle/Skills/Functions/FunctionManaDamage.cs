using Game.Battle.Units;

namespace Game.Battle.Skills.Functions;

/// <summary>Takes mana: its amount is negative.</summary>
public sealed class FunctionManaDamage(long manaDamage) : IApplyFunction
{
    public long ManaDamage { get; } = manaDamage;

    public void Apply(UnitBase unit) => unit.AddMp(ManaDamage, out _);
}
