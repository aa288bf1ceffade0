namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the damage of its unit's skills by a share.</summary>
public sealed class FunctionDamageRatePct(float damageRate) : IHaveFunction
{
    public float DamageRate { get; } = damageRate;
}
