namespace Game.Battle.Skills.Functions.Control;

/// <summary>A status effect that did not take hold, and what is shown instead.</summary>
public sealed class FunctionFailStatusEffect(int failStatusEffectId, string? failStatusEffectFx) : IFunctionBase
{
    public int FailStatusEffectId { get; } = failStatusEffectId;

    public string? FailStatusEffectFx { get; } = failStatusEffectFx;
}
