/*
 * Carries one effect request to QvPuzzleRenderProcessor_CreateFx, which picks the splinters by
 * FxType; a type without a case there creates nothing and sets a wait of zero.
 */
using System.Numerics;
using Game.Board.Effects;
using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>Splinters of a gimmick or a cover that was hit.</summary>
internal sealed class QVIngameRenderProcessorData_CreateFx() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.CreateFx)
{
    public QvPuzzleUIEffectType FxType { get; private set; }
    public Vector2 TargetPosition { get; private set; }

    public void Set(QvPuzzleUIEffectType fxType, Vector2 targetPosition) => (FxType, TargetPosition) = (fxType, targetPosition);
}
