namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit gets no mana and cannot use its mana skill.</summary>
public sealed class FunctionLimitUseSkillManaCharge : IFunctionLimitManaCharge, IFunctionLimitUseSkill;
