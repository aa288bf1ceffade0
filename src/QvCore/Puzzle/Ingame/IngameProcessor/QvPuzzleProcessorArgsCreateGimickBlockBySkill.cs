using QvCore.Puzzle.Ingame.PuzzleModule;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>One block that a skill puts on the board: at the target cell or, without one, in the place of a random ordinary block.</summary>
internal sealed record QvPuzzleProcessorArgsCreateGimickBlockBySkill(QVCoordinate? Target, SkillBlock Block, SkillSource Source)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.CreateGimickBlockBySkill);
