using QvCore.Puzzle.Ingame.PuzzleModule;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The colour that a skill turns into another.</summary>
internal sealed record QvPuzzleProcessorArgsChangeBlockColorAll(BlockType FromColor, BlockType ToColor, SkillSource Source)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.ChangeBlockColorAll);
