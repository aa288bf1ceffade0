/*
 * Applies its damage first and then, unless the hit is dodged, gives a share of the unit's full
 * mana. ManaCharge holds what AddMp reports, so it stays 0 before Apply and after a dodge.
 */
using Game.Battle.Units;
using Game.Services;

namespace Game.Battle.Skills.Functions;

/// <summary>Damage that gives its target mana, as a hit by blocks does.</summary>
public sealed class FunctionDamageManaCharge : FunctionDamage, IFunctionManaCharge
{
    public long ManaCharge { get; private set; }

    public float ApplyMpPct { get; set; }

    public override void Apply(UnitBase unit)
    {
        base.Apply(unit);
        if (IsDodge) return;
        unit.AddMp(Util.AbsCeilToLong(ApplyMpPct * unit.MaxMp), out long mp);
        ManaCharge = mp;
    }

    /// <summary>
    /// Each end is rounded before subtracting, so adjoining parts meet at the same rounded number
    /// and their sum neither gains nor loses mana.
    /// </summary>
    public override FunctionDamageManaCharge GetPct(float start, float end) => Share(
        new FunctionDamageManaCharge
        {
            IsCri = IsCri,
            ManaCharge = Util.AbsCeilToLong(end * ManaCharge) - Util.AbsCeilToLong(start * ManaCharge),
            ApplyMpPct = (end - start) * ApplyMpPct,
        },
        start,
        end);

    IFunctionManaCharge IFunctionManaCharge.GetPct(float start, float end) => GetPct(start, end);
}
