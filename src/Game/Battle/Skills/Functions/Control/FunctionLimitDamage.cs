namespace Game.Battle.Skills.Functions.Control;

/// <summary>Damage to its unit beyond a limit, or below one, becomes a fixed one. All amounts are negative.</summary>
/// <param name="sign">True for damage that is greater than the limit, false for damage that is smaller.</param>
public sealed class FunctionLimitDamage(bool sign, long limitDamage, long forceDamage) : IHaveFunction
{
    public long Limit(long dmg) => (sign ? dmg < limitDamage : dmg > limitDamage) ? forceDamage : dmg;
}
