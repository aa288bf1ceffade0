using Game.Battle.Flow;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Shapes;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <content>Health, mana and the other values.</content>
public abstract partial class UnitBase
{
    private int _level;
    private Stat _base = null!;
    private Stat _current = null!;

    /// <summary>Another level brings the values of that level, full health and no mana.</summary>
    public int Level
    {
        get => _level;
        set
        {
            _level = value;
            SetStats(ReadStat(Battle, StatId, value));
            (IsDead, ReviveCnt) = (false, ReviveCnt + 1);
        }
    }

    /// <summary>The health with which the unit came, before anything has changed it.</summary>
    public long InitHp { get; private set; }

    public long InitMp { get; private set; }

    public long CurrentHp => _current[StatType.Hp];

    public long MaxHp => _base[StatType.Hp];

    public float HpPct => (float)CurrentHp / MaxHp;

    /// <summary>How often the unit was brought back, or got other values.</summary>
    public int ReviveCnt { get; private set; }

    public bool IsHpZero => CurrentHp < 1;

    /// <summary>Whether the unit will not get up by itself.</summary>
    public virtual bool IsBeaten => IsHpZero;

    public bool IsFullHp => CurrentHp >= MaxHp;

    public long CurrentMp => _current[StatType.Mp];

    /// <summary>What the mana skill costs.</summary>
    public long MaxMp => _base[StatType.Mp];

    public float MpPct => MaxMp > 0 ? (float)CurrentMp / MaxMp : 0;

    public bool IsFullMp => CurrentMp >= MaxMp;

    /// <summary>What all shields together hold.</summary>
    public (long Current, long Max) Sp
    {
        get
        {
            (long current, long max) = (0, 0);
            foreach (var shield in Functions<FunctionShield>()) (current, max) = (current + shield.CurSp, max + shield.MaxSp);
            return (current, max);
        }
    }

    /// <summary>Row of unit_stat_data.</summary>
    protected int StatId { get; set; }

    public long this[StatCategory category, StatType type] => (category == StatCategory.Base ? _base : _current)[type];

    public void SetHp(float pct) => _current[StatType.Hp] = GetShare(MaxHp, pct);

    public void SetMp(float pct) => _current[StatType.Mp] = GetShare(MaxMp, pct);

    public void Revive(float pct)
    {
        (IsDead, ReviveCnt) = (false, ReviveCnt + 1);
        SetHp(pct);
    }

    /// <param name="forceDmg">Whether the damage goes past the shields.</param>
    /// <param name="sp">What the shields have taken.</param>
    /// <param name="hp">By how much the health has changed.</param>
    public void AddHp(long value, bool forceDmg, out long sp, out long hp)
    {
        sp = 0;
        if (value < 0 && !forceDmg) sp = Shield(ref value);
        if (value < 0 && Battle.Cheat is var cheat && cheat != BlowCheat.None)
            value = cheat.HasFlag(BlowCheat.Least) ? -1 : cheat.HasFlag(BlowCheat.Most) ? -CurrentHp : value;
        hp = Math.Clamp(value, -CurrentHp, Math.Max(MaxHp - CurrentHp, 0));
        _current[StatType.Hp] += hp;
    }

    /// <param name="mp">By how much the mana has changed.</param>
    public void AddMp(long value, out long mp)
    {
        mp = 0;
        if (ActiveSkill == null) return;
        if (value > 0)
        {
            if (HasFunction<IFunctionLimitManaCharge>()) return;
            float rate = 0;
            foreach (var charge in Functions<FunctionManaChargeRatePct>()) rate += charge.ManaChargeRatePct;
            if (rate != 0) value = Util.AbsCeilToLong((1 + rate) * value);
        }

        mp = Math.Clamp(value, -CurrentMp, Math.Max(MaxMp - CurrentMp, 0));
        _current[StatType.Mp] += mp;
    }

    public void UseMana()
    {
        _current[StatType.Mp] = 0;
        Battle.AddLog(LogValue.UseManaSkillCount, UId, 1);
    }

    /// <summary>
    /// Attack and defence never fall below 1, and the base values never below 0. So taking back what lowered them can give more than was taken.
    /// </summary>
    public void AddStat(StatCategory category, StatType type, long value)
    {
        long least = category == StatCategory.Base ? 0 : type is StatType.Atk or StatType.Def ? 1 : long.MinValue;
        if (value != 0) (category == StatCategory.Base ? _base : _current)[type] = Math.Max(this[category, type] + value, least);
    }

    protected static Stat ReadStat(IBattle battle, int statId, int level) => new(battle.Tables.UnitStatRepository.GetOrThrow(statId), level);

    /// <summary>Brings a boss or a defender in with the health that is left of an earlier fight.</summary>
    protected void SetHealth(long curHp, long maxHp)
    {
        _current[StatType.Hp] = curHp;
        _base[StatType.Hp] = maxHp;
        InitHp = maxHp;
    }

    /// <summary>Mana that is kept over a change of values. It may be more than the unit now needs.</summary>
    protected void KeepMp(long mp) => _current[StatType.Mp] = mp;

    private static long GetShare(long whole, float pct) => pct == 1 ? whole : (long)MathF.Floor(whole * pct);

    private void SetStats(Stat stat)
    {
        _base = stat;
        _current = stat.Clone();
        _current[StatType.Mp] = 0;
        (InitHp, InitMp) = (stat[StatType.Hp], stat[StatType.Mp]);
    }

    /// <summary>Barriers break before dolls.</summary>
    private long Shield(ref long value)
    {
        long sp = 0;
        for (var prior = BarrierPriority.Barrier; prior <= BarrierPriority.Doll; prior++)
        {
            foreach (var shield in Functions<FunctionShield>())
            {
                if (shield.Prior != prior) continue;
                shield.Sum(ref value, out long damaged);
                sp += damaged;
            }
        }

        return sp;
    }
}
