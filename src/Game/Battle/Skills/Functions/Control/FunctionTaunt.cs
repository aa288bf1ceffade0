namespace Game.Battle.Skills.Functions.Control;

/// <inheritdoc cref="IFunctionTaunt" />
public sealed class FunctionTaunt : IFunctionTaunt;
