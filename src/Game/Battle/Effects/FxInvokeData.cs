namespace Game.Battle.Effects;

/// <summary>What is seen at any other moment, such as the first stabs of three.</summary>
public sealed class FxInvokeData : FxData;
