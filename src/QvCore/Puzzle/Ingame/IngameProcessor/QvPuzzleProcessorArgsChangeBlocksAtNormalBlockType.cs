using QvCore.Puzzle.Ingame.PuzzleModule;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>A number of ordinary blocks of one colour that a skill changes.</summary>
internal sealed record QvPuzzleProcessorArgsChangeBlocksAtNormalBlockType(BlockType SearchType, int ChangeCount, SkillBlock Block, SkillSource Source)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.ChangeBlocksAtNormalColorBlock);
