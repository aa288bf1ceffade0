/*
 * Carries a healing rate fixed at construction; it changes no stat itself.
 */
namespace Game.Battle.Skills.Functions.Modifiers;

/// <inheritdoc cref="IFunctionTakeHealRatePct" />
public sealed class FunctionTakeHealRatePct(float takeHealRate) : IFunctionTakeHealRatePct
{
    public float TakeHealRate { get; } = takeHealRate;
}
