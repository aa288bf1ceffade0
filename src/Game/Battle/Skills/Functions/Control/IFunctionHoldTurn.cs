namespace Game.Battle.Skills.Functions.Control;

/// <summary>The turns until its unit attacks do not pass.</summary>
public interface IFunctionHoldTurn : IHaveFunction;
