namespace Game.Board.Effects;

/// <summary>Bark and leaves fly off a log.</summary>
public sealed class QVUIEffect_OakHpDecrease() : QvPuzzleUISimpleWaitRender(3);
