namespace Game.Board.Effects;

/// <summary>Planks fly off a crate.</summary>
public sealed class QVUIEffect_BoxHpDecrease() : QvPuzzleUISimpleWaitRender(3.5f);
