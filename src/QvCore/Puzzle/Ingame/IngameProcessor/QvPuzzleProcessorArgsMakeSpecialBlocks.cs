using QvCore.Puzzle.Ingame.PuzzleModule;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Special blocks for a number of random ordinary blocks.</summary>
internal sealed record QvPuzzleProcessorArgsMakeSpecialBlocks(int MakeCount, float SecondsPerBlock, SkillBlock Block, SkillSource Source)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.MakeSpecialBlocks);
