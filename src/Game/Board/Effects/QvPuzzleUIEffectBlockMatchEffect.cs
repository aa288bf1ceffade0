namespace Game.Board.Effects;

/// <summary>The light in a cell whose block was matched.</summary>
public sealed class QvPuzzleUIEffectBlockMatchEffect() : TimedEffect(0.5f);
