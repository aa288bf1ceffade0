namespace Game.Board.Effects;

/// <summary>The flourish on a block that a hero's skill has changed.</summary>
public sealed class QvPuzzleUIEffectChangeBlockDone() : TimedEffect(0.5f);
