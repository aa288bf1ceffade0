using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Units;
using Game.Services;
using QvCore.Puzzle.Common;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <summary>What a battle has counted: over all of it, since the wave began and since the turn began.</summary>
public sealed class BattleLog
{
    /// <summary>Blocks without a hero of their colour strike on their own account.</summary>
    public const long NoUnit = 0;

    /// <summary>The helper, who is no unit either.</summary>
    public const long Helper = -1;

    /// <summary>What the stage does to the player's heroes. What it does to enemies counts as a blow of nobody.</summary>
    public const long StageOnHeroes = -2;

    /// <summary>By this much a blow must be surer than the dodge to count as one that could hardly miss.</summary>
    private const long SureBlow = 1000;

    private readonly Page[] _pages = [new(), new(), new()];

    public long Get(ExtractType extType, long uId, LogValue type) => _pages[(int)extType].Values.GetValueOrDefault((uId, type));

    /// <summary>What blocks and skills have taken from somebody in this battle, over all his lives.</summary>
    public long GetLostHp(long uId) => Get(ExtractType.Total, uId, LogValue.TakeNrmDeltaHp) + Get(ExtractType.Total, uId, LogValue.TakeSkillDeltaHp);

    public int GetTurn(ExtractType extType) => _pages[(int)extType].Turn;

    /// <summary>The longest cascade.</summary>
    public int GetCombo(ExtractType extType) => _pages[(int)extType].Combo;

    /// <summary>The blocks of a colour that have gone.</summary>
    public int GetRemovedCount(ExtractType extType, BlockType color) => _pages[(int)extType].Removed[color - BlockType.Red];

    /// <summary>How often each of the helper's boosts has been used.</summary>
    public IReadOnlyList<int> GetBoostUses(ExtractType extType) => _pages[(int)extType].Boosts;

    public void Reset(ExtractType extType) => _pages[(int)extType] = new Page();

    /// <summary>Amounts count whatever their sign is.</summary>
    public void Add(long uId, LogValue type, long value)
    {
        if (value == 0) return;
        foreach (var page in _pages) page.Values[(uId, type)] = page.Values.GetValueOrDefault((uId, type)) + Math.Abs(value);
    }

    public void IncreaseTurn()
    {
        foreach (var page in _pages) page.Turn++;
    }

    public void SetMaxCombo(int combo)
    {
        foreach (var page in _pages) page.Combo = Math.Max(page.Combo, combo);
    }

    public void CountBlock(BlockType color)
    {
        if (color is < BlockType.Red or > BlockType.Blue) return;
        foreach (var page in _pages) page.Removed[color - BlockType.Red]++;
    }

    public void CountBoost(int slot)
    {
        foreach (var page in _pages) page.Boosts[slot]++;
    }

    /// <summary>Counts a hit that has been applied, for whoever has struck and for whom it has struck.</summary>
    public void Record(HitRecord type, HitInfo hit)
    {
        if (hit is BlockHitInfo block) RecordBlock(block);
        else if (hit is SkillHitInfo skill) RecordSkill(type, skill, GetOwner(type, skill));
    }

    /// <summary>The heroes of the block's colour share what it has done by their strength.</summary>
    private void RecordBlock(BlockHitInfo hit)
    {
        if (hit.FunctionOutputs[0] is FunctionHeal heal) Add(hit.Target.UId, LogValue.TakeHpRecovery, heal.DeltaHp);
        if (hit.FunctionOutputs[0] is not FunctionDamage damage) return;
        long amount = damage.IsDodge ? 0 : damage.Damage;
        var attackers = hit.Attack.Attackers;
        float strength = attackers.Sum(static unit => unit[StatCategory.Current, StatType.Atk]);
        foreach (var attacker in attackers)
        {
            float share = attacker[StatCategory.Current, StatType.Atk] / strength;
            Add(attacker.UId, LogValue.NrmDmg, Util.AbsCeilToLong(share * amount));
            Add(attacker.UId, LogValue.NrmDeltaHp, Util.AbsCeilToLong(share * damage.DeltaHp));
            Add(attacker.UId, LogValue.NrmDeltaSp, Util.AbsCeilToLong(share * damage.DeltaSp));
        }

        if (attackers.Count == 0)
        {
            Add(NoUnit, LogValue.NrmDmg, amount);
            Add(NoUnit, LogValue.NrmDeltaHp, damage.DeltaHp);
        }

        Add(hit.Target.UId, LogValue.TakeNrmDmg, amount);
        Add(hit.Target.UId, LogValue.TakeNrmDeltaHp, damage.DeltaHp);
        Add(hit.Target.UId, LogValue.TakeNrmDeltaSp, damage.DeltaSp);
    }

    /// <summary>A hero only lends his strength to helpers and to the stage. What they do is not his.</summary>
    private static long GetOwner(HitRecord type, SkillHitInfo hit) => type switch
    {
        HitRecord.Helper => Helper,
        HitRecord.StageEffect => hit.Target.MyTeamType == TeamType.Card ? StageOnHeroes : NoUnit,
        _ => hit.Caster?.UId ?? NoUnit,
    };

    /// <summary>Mana that the stage gives is nobody's deed.</summary>
    private void RecordSkill(HitRecord type, SkillHitInfo hit, long caster)
    {
        long target = hit.Target.UId;
        foreach (var output in hit.FunctionOutputs)
        {
            if (output is FunctionDamage damage) RecordDamage(hit, damage, caster, isSkill: type != HitRecord.UnitNormal);
            if (output is FunctionHeal heal)
            {
                Add(caster, LogValue.HpRecovery, heal.DeltaHp);
                Add(target, LogValue.TakeHpRecovery, heal.DeltaHp);
            }

            if (output is FunctionManaCharge { ManaCharge: > 0 } mana && type != HitRecord.StageEffect)
            {
                Add(caster, LogValue.ManaRecovery, mana.ManaCharge);
                Add(target, LogValue.TakeManaRecovery, mana.ManaCharge);
            }
        }
    }

    private void RecordDamage(SkillHitInfo hit, FunctionDamage damage, long caster, bool isSkill)
    {
        long target = hit.Target.UId;
        long amount = damage.IsDodge ? 0 : damage.Damage;
        Add(caster, isSkill ? LogValue.SkillDmg : LogValue.NrmDmg, amount);
        Add(caster, isSkill ? LogValue.SkillDeltaHp : LogValue.NrmDeltaHp, damage.DeltaHp);
        Add(caster, isSkill ? LogValue.SkillDeltaSp : LogValue.NrmDeltaSp, damage.DeltaSp);
        Add(target, isSkill ? LogValue.TakeSkillDmg : LogValue.TakeNrmDmg, amount);
        Add(target, isSkill ? LogValue.TakeSkillDeltaHp : LogValue.TakeNrmDeltaHp, damage.DeltaHp);
        Add(target, isSkill ? LogValue.TakeSkillDeltaSp : LogValue.TakeNrmDeltaSp, damage.DeltaSp);
        if (isSkill) Add(caster, LogValue.SkillHitCount, 1);
        if (damage.IsDodge && hit.Caster is { } unit && unit.UId == caster
            && unit[StatCategory.Current, StatType.Accuracy] - hit.Target[StatCategory.Current, StatType.Dodge] >= SureBlow)
            Add(target, LogValue.AbuseDodgeCount, 1);
    }

    /// <summary>The counters since one moment.</summary>
    private sealed class Page
    {
        public Dictionary<(long UId, LogValue Type), long> Values { get; } = [];

        public int[] Removed { get; } = new int[5];

        public int[] Boosts { get; } = new int[3];

        public int Turn { get; set; }

        public int Combo { get; set; }
    }
}
