namespace Game.Battle.Skills.Functions.Modifiers;

/// <summary>Changes the mana that its unit gets by a share.</summary>
public sealed class FunctionManaChargeRatePct(float manaChargeRatePct) : IHaveFunction
{
    public float ManaChargeRatePct { get; } = manaChargeRatePct;
}
