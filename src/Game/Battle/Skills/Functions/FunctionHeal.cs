using Game.Battle.Units;
using Game.Services;

namespace Game.Battle.Skills.Functions;

/// <summary>Health.</summary>
public class FunctionHeal : IApplyFunction
{
    public long Heal { get; set; }

    /// <summary>What the unit has got. Known when it is applied.</summary>
    public long DeltaHp { get; private set; }

    public virtual void Apply(UnitBase unit)
    {
        // Whoever has fallen meanwhile, by a counter-blow, is past help. Only a revival brings back.
        if (unit.IsHpZero) Heal = 0;
        unit.AddHp(Heal, forceDmg: false, out _, out long hp);
        DeltaHp = hp;
    }

    /// <summary>A part of it from one share of the whole to another, for help that is shown in several.</summary>
    public FunctionHeal GetPct(float start, float end) => new()
    {
        Heal = Util.AbsCeilToLong((end * Heal) - (start * Heal)),
        DeltaHp = Util.AbsCeilToLong((end * DeltaHp) - (start * DeltaHp)),
    };
}
