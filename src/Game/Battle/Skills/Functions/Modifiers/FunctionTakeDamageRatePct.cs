/*
 * Carries a rate fixed at construction for others to read; it changes no stat itself.
 */
namespace Game.Battle.Skills.Functions.Modifiers;

/// <inheritdoc cref="IFunctionTakeDamageRatePct" />
public sealed class FunctionTakeDamageRatePct(float takeDamageRate) : IFunctionTakeDamageRatePct
{
    public float TakeDamageRate { get; } = takeDamageRate;
}
