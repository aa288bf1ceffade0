namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the damage that its unit takes from skills by a share.</summary>
public interface IFunctionTakeDamageRatePct : IHaveFunction
{
    float TakeDamageRate { get; }
}
