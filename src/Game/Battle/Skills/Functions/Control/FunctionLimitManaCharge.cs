namespace Game.Battle.Skills.Functions.Control;

/// <inheritdoc cref="IFunctionLimitManaCharge" />
public sealed class FunctionLimitManaCharge : IFunctionLimitManaCharge;
