using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Skills;

/// <summary>Hits with which a unit has answered a death, and the path of the effect that shows them.</summary>
public readonly record struct AnotherHit(string? Fx, UnitBase Caster, List<HitInfo> Hits);
