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
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills;

/// <summary>Hits and the path of the effect that shows them, if one does.</summary>
public readonly record struct FxHits(string? Fx, List<HitInfo> Hits);
