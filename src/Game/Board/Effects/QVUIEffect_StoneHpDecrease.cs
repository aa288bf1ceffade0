namespace Game.Board.Effects;

/// <summary>Chips fly off a stone.</summary>
public sealed class QVUIEffect_StoneHpDecrease() : QvPuzzleUISimpleWaitRender(3);
