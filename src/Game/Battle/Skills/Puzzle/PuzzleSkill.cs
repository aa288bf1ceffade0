using Game.Battle.Flow;
using Game.Battle.Units;
using QvMetaTable.Custom;

namespace Game.Battle.Skills.Puzzle;

/// <summary>One use of a skill that plays with the board.</summary>
/// <param name="EntityId">The blocks of this use and the messages about them carry it. It is below 0, where no unit has its id.</param>
internal sealed record PuzzleSkill(IngameStageManager StageManager, UnitBase Caster, SkillFunctionCustomData Function, long EntityId);
