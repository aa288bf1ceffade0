using QvCore.Puzzle.Ingame.PuzzleModule;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>One block that a skill puts on the board. The target cell counts only for <see cref="CreateGimickPositionType.AtPosition"/>.</summary>
internal sealed record QvPuzzleProcessorArgsCreateGimickBlockBySkill(
    CreateGimickPositionType PositionType, SkillBlock Block, SkillSource Source, QVCoordinate Target = default)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.CreateGimickBlockBySkill);
