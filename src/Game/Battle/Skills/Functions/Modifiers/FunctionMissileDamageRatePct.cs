namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the damage of missiles by a share.</summary>
public sealed class FunctionMissileDamageRatePct(float missileDamageRate) : IHaveFunction
{
    public float MissileDamageRate { get; } = missileDamageRate;
}
