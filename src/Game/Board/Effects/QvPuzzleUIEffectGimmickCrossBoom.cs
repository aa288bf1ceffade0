namespace Game.Board.Effects;

/// <summary>The cross-shaped blast of a missile.</summary>
public sealed class QvPuzzleUIEffectGimmickCrossBoom() : TimedEffect(1);
