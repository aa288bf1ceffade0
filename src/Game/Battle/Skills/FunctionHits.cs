using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Custom;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;

namespace Game.Battle.Skills;

/// <summary>What a function of a skill has done.</summary>
public readonly record struct FunctionHits(SkillFunctionCustomData Function, List<HitInfo> Hits);
