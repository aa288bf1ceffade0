using Game.Battle.Units;

namespace Game.Battle.Skills;

/// <summary>Hits with which a unit has answered a death, and the path of the effect that shows them.</summary>
public readonly record struct AnotherHit(string? Fx, UnitBase Caster, List<HitInfo> Hits);
