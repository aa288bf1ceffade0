namespace Game.Board.Views.Objects;

/// <summary>The cannon of the other side, which aims at the heroes.</summary>
public sealed class QvUIBlockObjectEnemyCannon : QvUIBlockObjectTurnGimimck;
