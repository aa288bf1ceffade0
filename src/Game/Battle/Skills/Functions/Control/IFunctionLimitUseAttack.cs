namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit cannot attack.</summary>
public interface IFunctionLimitUseAttack : IHaveFunction;
