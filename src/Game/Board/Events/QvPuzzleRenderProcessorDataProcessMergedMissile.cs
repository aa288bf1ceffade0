using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A missile merged with another special block turns blocks into missiles.</summary>
internal sealed class QvPuzzleRenderProcessorDataProcessMergedMissile() : LightningData(QvPuzzleRenderProcessorType.ProcessMergedSpecialBlock_Missile);
