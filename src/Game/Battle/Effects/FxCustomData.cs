namespace Game.Battle.Effects;

/// <summary>A part that moves by a rule of its own, which the controller on its template knows.</summary>
public sealed class FxCustomData : FxData;
