namespace Game.Battle.Effects;

/// <summary>What is seen at the start of a skill.</summary>
public sealed class FxCastData : FxData;
