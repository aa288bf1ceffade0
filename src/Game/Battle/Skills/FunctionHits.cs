using QvMetaTable.Custom;

namespace Game.Battle.Skills;

/// <summary>What a function of a skill has done.</summary>
public readonly record struct FunctionHits(SkillFunctionCustomData Function, List<HitInfo> Hits);
