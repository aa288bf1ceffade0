namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit can do nothing at all.</summary>
public sealed class FunctionParalyze : IFunctionLimitUseAttack, IFunctionLimitUseSkill, IFunctionLimitManaCharge, IFunctionHoldTurn;
