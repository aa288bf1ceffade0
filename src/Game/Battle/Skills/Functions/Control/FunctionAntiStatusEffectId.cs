namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit is safe from one status effect.</summary>
public sealed class FunctionAntiStatusEffectId(int antiStatusEffectId, string? antiFx) : IHaveFunction
{
    public int AntiStatusEffectId { get; } = antiStatusEffectId;

    /// <summary>Shown instead of the status effect.</summary>
    public string? AntiFx { get; } = antiFx;
}
