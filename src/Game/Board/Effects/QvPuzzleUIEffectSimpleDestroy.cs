namespace Game.Board.Effects;

/// <summary>An effect that needs nothing but its place, such as the light in which a special block is born.</summary>
public sealed class QvPuzzleUIEffectSimpleDestroy() : TimedEffect(2);
