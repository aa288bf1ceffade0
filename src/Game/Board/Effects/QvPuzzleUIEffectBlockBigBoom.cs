namespace Game.Board.Effects;

/// <summary>The blast of two colour gems, which clears the board.</summary>
public sealed class QvPuzzleUIEffectBlockBigBoom() : TimedEffect(1);
