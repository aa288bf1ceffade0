namespace Game.Battle.Skills;

/// <summary>Hits and the path of the effect that shows them, if one does.</summary>
public readonly record struct FxHits(string? Fx, List<HitInfo> Hits);
