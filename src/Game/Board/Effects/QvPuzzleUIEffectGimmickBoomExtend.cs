namespace Game.Board.Effects;

/// <summary>The wide blast of two missiles.</summary>
public sealed class QvPuzzleUIEffectGimmickBoomExtend() : TimedEffect(1);
