using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using Game.Services;

namespace Game.Battle.Skills.Functions;

/// <summary>Damage. Its amounts are negative: what the unit loses.</summary>
public class FunctionDamage : IApplyFunction
{
    /// <summary>What makes the damage. Some rules answer only to skills.</summary>
    public enum eCause
    {
        None,
        Skill,
        Block,
        Counter,
        StatusEffect,
        Boost,
    }

    public long Damage { get; set; }

    /// <summary>What the health has lost. This and the next two are known when the damage is applied.</summary>
    public long DeltaHp { get; private set; }

    /// <summary>What the shields have taken.</summary>
    public long DeltaSp { get; private set; }

    /// <summary>What the shields could hold.</summary>
    public long MaxSp { get; private set; }

    public bool IsDodge { get; set; }

    public bool IsCri { get; init; }

    public eCause Cause { get; set; }

    /// <summary>Goes past shields and limits.</summary>
    public bool ForceSetHp { get; init; }

    public virtual void Apply(UnitBase unit)
    {
        if (IsDodge) return;
        (DeltaHp, DeltaSp) = (0, 0);
        if (!ForceSetHp) Limit(unit);
        MaxSp = unit.Sp.Max;
        if (Damage == 0) return;
        unit.AddHp(Damage, ForceSetHp, out long sp, out long hp);
        (DeltaSp, DeltaHp) = (sp, hp);
    }

    /// <summary>
    /// A part of the damage from one share of the whole to another, for a blow that is shown in several. The shields' part comes first.
    /// </summary>
    public virtual FunctionDamage GetPct(float start, float end) => Share(new FunctionDamage { IsCri = IsCri }, start, end);

    protected T Share<T>(T part, float start, float end) where T : FunctionDamage
    {
        long before = Util.Lerp(DeltaHp + DeltaSp, 0, start);
        long after = Util.Lerp(DeltaHp + DeltaSp, 0, end);
        (long sp, long hp) = before >= DeltaHp ? (0, before - after)
            : after <= DeltaHp ? (before - after, 0)
            : (before - DeltaHp, DeltaHp - after);
        (part.Damage, part.DeltaHp, part.DeltaSp) = (Util.AbsCeilToLong((end - start) * Damage), hp, sp);
        (part.MaxSp, part.IsDodge) = (MaxSp, IsDodge);
        return part;
    }

    /// <summary>A limit can only lessen the damage.</summary>
    private void Limit(UnitBase unit)
    {
        foreach (var limit in unit.Functions<FunctionLimitDamage>())
        {
            if (Damage == 0) return;
            Damage = Math.Max(limit.Limit(Damage), Damage);
        }
    }
}
