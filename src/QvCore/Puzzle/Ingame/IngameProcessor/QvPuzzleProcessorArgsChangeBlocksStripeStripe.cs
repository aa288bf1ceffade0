using QvCore.Puzzle.Ingame.PuzzleModule;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The ordinary blocks of a row and a column that a skill changes.</summary>
internal sealed record QvPuzzleProcessorArgsChangeBlocksStripeStripe(
    QVCoordinate SrcCoordinate, float SecondsPerBlock, SkillBlock Block, SkillSource Source)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.ChangeBlocksStripeStripe);
