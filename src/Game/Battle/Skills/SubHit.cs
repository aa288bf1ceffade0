namespace Game.Battle.Skills;

/// <summary>A hit that another one has caused, and the path of the effect that shows it.</summary>
public readonly record struct SubHit(string? Fx, HitInfo Hit);
