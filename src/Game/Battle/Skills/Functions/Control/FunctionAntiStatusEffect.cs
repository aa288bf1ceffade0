using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit is safe from a kind of status effects.</summary>
public class FunctionAntiStatusEffect(StatusEffectCategory category, string? antiFx) : IHaveFunction
{
    public StatusEffectCategory Category { get; } = category;

    /// <summary>Shown instead of the status effect.</summary>
    public string? AntiFx { get; } = antiFx;

    public bool IsAnti(StatusEffectCategory category) => Util.Same(category, Category);
}
