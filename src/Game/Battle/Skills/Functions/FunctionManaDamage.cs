using Game.Battle.Units;
using Game.Services;

namespace Game.Battle.Skills.Functions;

/// <summary>Takes mana: its amount is negative.</summary>
public sealed class FunctionManaDamage(long manaDamage) : IApplyFunction
{
    public long ManaDamage { get; } = manaDamage;

    public void Apply(UnitBase unit) => unit.AddMp(ManaDamage, out _);

    /// <summary>A part of it from one share of the whole to another.</summary>
    public FunctionManaDamage GetPct(float start, float end) => new(Util.AbsCeilToLong(end * ManaDamage) - Util.AbsCeilToLong(start * ManaDamage));
}
