namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the health that its unit gives by a share.</summary>
public sealed class FunctionHealRatePct(float healRate) : IHaveFunction
{
    public float HealRate { get; } = healRate;
}
