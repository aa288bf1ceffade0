namespace Game.Battle.Skills.Functions.Control;

/// <summary>Debuffs for its unit go back to whoever casts them.</summary>
public sealed class FunctionReflectDebuff : IHaveFunction;
