namespace Game.Battle.Effects;

/// <summary>When a part of an effect is seen, in seconds from its start.</summary>
public readonly record struct FxMoment(float Time, FxData Data);
