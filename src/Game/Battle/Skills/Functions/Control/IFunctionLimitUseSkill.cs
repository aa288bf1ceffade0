namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit cannot use its mana skill.</summary>
public interface IFunctionLimitUseSkill : IHaveFunction;
