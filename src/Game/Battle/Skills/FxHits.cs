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
