namespace Game.Battle.Skills.Functions.Control;

/// <inheritdoc cref="IFunctionLimitUseSkill" />
public sealed class FunctionLimitUseSkill : IFunctionLimitUseSkill;
