namespace Game.Battle.Skills.Functions.Control;

/// <summary>Its unit cannot attack and comes no closer to it.</summary>
public sealed class FunctionLimitTurnAttack : IFunctionHoldTurn, IFunctionLimitUseAttack;
