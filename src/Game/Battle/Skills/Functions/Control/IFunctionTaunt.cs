namespace Game.Battle.Skills.Functions.Control;

/// <summary>Draws the other side's skills to its unit.</summary>
public interface IFunctionTaunt : IHaveFunction;
