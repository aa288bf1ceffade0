namespace Game.Battle.Skills.Functions;

/// <summary>Damage of which a share heals the attacker.</summary>
public sealed class FunctionVampDamage : FunctionDamage
{
    public float Pct { get; init; }

    public string? VampFx { get; init; }
}
