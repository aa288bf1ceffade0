/*
 * Gives a share of the unit's full mana and keeps what AddMp reports, so GetPct has an amount to
 * split only after Apply.
 */
using Game.Battle.Units;
using Game.Services;

namespace Game.Battle.Skills.Functions;

/// <summary>Mana.</summary>
public class FunctionManaCharge(float applyMpPct) : IFunctionManaCharge
{
    public long ManaCharge { get; private set; }

    public float ApplyMpPct { get; } = applyMpPct;

    public virtual void Apply(UnitBase unit)
    {
        unit.AddMp(Util.AbsCeilToLong(ApplyMpPct * unit.MaxMp), out long mp);
        ManaCharge = mp;
    }

    /// <summary>
    /// A part is a plain FunctionManaCharge, without what a subclass adds in Apply.
    /// </summary>
    public IFunctionManaCharge GetPct(float start, float end) =>
        new FunctionManaCharge((end - start) * ApplyMpPct) { ManaCharge = Util.AbsCeilToLong(end * ManaCharge) - Util.AbsCeilToLong(start * ManaCharge) };
}
