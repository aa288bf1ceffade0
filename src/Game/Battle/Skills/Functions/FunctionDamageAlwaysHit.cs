namespace Game.Battle.Skills.Functions;

/// <summary>Damage that nobody dodges.</summary>
public sealed class FunctionDamageAlwaysHit : FunctionDamage;
