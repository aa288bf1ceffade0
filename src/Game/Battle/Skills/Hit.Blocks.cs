using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Units;
using Game.Services;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace Game.Battle.Skills;

/// <content>Blocks.</content>
public static partial class Hit
{
    /// <summary>Enemies get no mana from blocks that went for one of these reasons.</summary>
    private static bool GivesMana(EBlockDestroyReason reason) => reason is not (EBlockDestroyReason.Missile or EBlockDestroyReason.Stripe_Horizontal_Vertical
        or EBlockDestroyReason.BigStripe_ColorGem or EBlockDestroyReason.Bomb_ColorGem_ColorGem or EBlockDestroyReason.ThroughSkill
        or EBlockDestroyReason.MissileMissleMergedBlock or EBlockDestroyReason.MergedMissileBlock or EBlockDestroyReason.MergedMissileNotCreateAttack);

    /// <param name="accuracyValue">The accuracy of the heroes.</param>
    /// <param name="manaCharge">Whether the targets get mana from the hit.</param>
    public static List<BlockHitInfo> CreateBlockHit(
        BlockAttack attack, long accuracyValue, float reinforceDamageRate, float blockAddDmgRate, IReadOnlyList<UnitBase> targets, bool manaCharge, int comboCnt)
    {
        List<BlockHitInfo> hits = new(targets.Count);
        foreach (var target in targets)
        {
            var hit = target is FieldRaidBoss boss ? new GuildRaidBlockHitInfo(attack, boss) : new BlockHitInfo(attack, target);
            var damage = new FunctionDamageManaCharge
            {
                Cause = FunctionDamage.eCause.Block,
                ApplyMpPct = manaCharge && GivesMana(attack.Reason) ? GetManaCharge(target, comboCnt) : 0,
                IsDodge = CheckDodge(target, accuracyValue),
            };
            if (!damage.IsDodge) damage.Damage = GetBlockDamage(hit, reinforceDamageRate, blockAddDmgRate);
            hit.FunctionOutputs.Add(damage);
            hits.Add(hit);
        }

        return hits;
    }

    /// <summary>A whole row or column.</summary>
    /// <param name="puzzling">Whether a hero's skill has set it off.</param>
    public static List<BlockHitInfo> CreateStraightBlockHit(
        BlockAttack attack, long accuracyValue, float blockAddDmgRate, IReadOnlyList<UnitBase> targets, bool puzzling, float skillPercentageValue)
    {
        string? factor = attack.ExtType switch
        {
            BlockTypeExt.Horizontal or BlockTypeExt.VenakaHorizontal => ConstantKeys.ConstFactorGimmickBlockHorizontalDmg,
            BlockTypeExt.Vertical or BlockTypeExt.VenakaVertical => ConstantKeys.ConstFactorGimmickBlockVerticalDmg,
            _ => null,
        };
        var hits = CreateBlockHit(
            attack with { Category = BlockCategory.Normal }, accuracyValue, 0, blockAddDmgRate, targets, manaCharge: !puzzling && factor != null, comboCnt: 0);
        return Scale(hits, (constants, damage) => (factor != null ? constants.GetFloat(factor) : 0) * damage * skillPercentageValue);
    }

    public static List<BlockHitInfo> CreateMissileBlockHit(
        BlockAttack attack, long accuracyValue, float blockAddDmgRate, float missileAddDmgRate, IReadOnlyList<UnitBase> targets, bool manaCharge, int comboCnt)
    {
        var hits = CreateBlockHit(AsMissile(attack), accuracyValue, 0, blockAddDmgRate, targets, manaCharge, comboCnt);
        return Scale(hits, (constants, damage) => (1 + missileAddDmgRate) * (constants.GetFloat(ConstantKeys.ConstFactorGimmickBlockMissileDmg) * damage));
    }

    /// <summary>Arrows fly like missiles, with the damage of a block.</summary>
    public static List<BlockHitInfo> CreateArrowBlockHit(
        BlockAttack attack, long accuracyValue, float blockAddDmgRate, float reinforceDamageRate, IReadOnlyList<UnitBase> targets, bool manaCharge, int comboCnt) =>
        CreateBlockHit(AsMissile(attack), accuracyValue, reinforceDamageRate, blockAddDmgRate, targets, manaCharge, comboCnt);

    /// <summary>Four blocks in a square.</summary>
    public static List<BlockHitInfo> Create2X2BlockHit(
        BlockAttack attack, long accuracyValue, float reinforceDamageRate, float blockAddDmgRate, IReadOnlyList<UnitBase> targets, bool manaCharge, int comboCnt)
    {
        attack = attack with { ExtType = BlockTypeExt.None, Category = BlockCategory.Line2x2 };
        var hits = CreateBlockHit(attack, accuracyValue, 0, blockAddDmgRate, targets, manaCharge, comboCnt);
        return Scale(hits, (constants, damage) => (1 + reinforceDamageRate) * (constants.GetFloat(ConstantKeys.ConstFactorGimmickBlockBigDmg) * damage));
    }

    public static List<BlockHitInfo> CreateButterflyBlockHit(BlockType type, int x, IReadOnlyList<UnitBase> targets) =>
        CreateHeal(new BlockAttack(type, BlockTypeExt.ButterFly, BlockCategory.ButterflyHeal, EBlockDestroyReason.None, x, []), "blocks_butterfly_heal_1", targets);

    public static List<BlockHitInfo> CreateEggBlockHit(BlockType type, int x, IReadOnlyList<UnitBase> targets) =>
        CreateHeal(new BlockAttack(type, BlockTypeExt.Egg, BlockCategory.EggHeal, EBlockDestroyReason.ReachedYZero, x, []), "blocks_egg_top_reached_heal_1", targets);

    private static BlockAttack AsMissile(BlockAttack attack) => attack with { ExtType = BlockTypeExt.Missile, Category = BlockCategory.Missile };

    private static List<BlockHitInfo> CreateHeal(BlockAttack attack, string functionSet, IReadOnlyList<UnitBase> targets)
    {
        List<BlockHitInfo> hits = new(targets.Count);
        foreach (var target in targets)
        {
            var function = target.Battle.Tables.FunctionSetCustomRepository.Get(functionSet).SkillFunctions[0];
            var hit = new BlockHitInfo(attack, target) { Fx = function.GetFxPath(0) };
            hit.FunctionOutputs.Add(new FunctionHeal { Heal = GetHealAmount(null, target, function.Data.Value1 * target.MaxHp) });
            hits.Add(hit);
        }

        return hits;
    }

    private static long GetBlockDamage(BlockHitInfo hit, float reinforceDamageRate, float blockAddDmgRate)
    {
        var target = hit.Target;
        var constants = target.Battle.Tables.ConstantRepository;
        if (!hit.BeingHero)
        {
            hit.ElementalComparity = ElementalComparity.Penalty;
            return -constants.GetInt(ConstantKeys.ConstFactorNullBlockDmg);
        }

        float attack = 0;
        float share = constants.GetFloat(ConstantKeys.ConstFactorBlockDmgRateHeroNmb(hit.Attack.Attackers.Count));
        foreach (var attacker in hit.Attack.Attackers) attack += share * attacker[StatCategory.Current, StatType.Atk];
        long defence = target[StatCategory.Current, StatType.Def];
        float damage = -GetForce(constants, attack, defence, defence - attack);
        damage = constants.GetFloat(ConstantKeys.ConstFactorBlockDmg) * damage;
        damage = (1 + reinforceDamageRate) * damage;
        damage *= 1 + blockAddDmgRate + GetTakenDmgRate(target, hit.Attack.Type);
        damage *= GetColorFactor(hit, constants);
        damage *= 1 - target.Battle.CorrectLevelGap();
        damage *= 1 + target.Battle.AdjustTieBreaker();
        return Util.AbsCeilToLong(damage);
    }

    /// <summary>By how much the target takes more from a colour.</summary>
    private static float GetTakenDmgRate(UnitBase target, BlockType color)
    {
        float rate = 0;
        foreach (var function in target.Functions<FunctionTakeColorDamageRatePct>())
        {
            if (function.BlockType == color || function.BlockType == BlockType.None) rate += function.TakeColorDamageRate;
        }

        return rate;
    }

    /// <summary>What has risen to the top strikes without a colour.</summary>
    private static float GetColorFactor(BlockHitInfo hit, ConstantRepository constants)
    {
        if (QV3MBlockUtil.IsTopReachedDestroyBlock(hit.Attack.ExtType)) return 1;
        hit.ElementalComparity = IngameUtil.Compare(hit.Attack.Type, hit.Target.ColorType);
        return hit.ElementalComparity switch
        {
            ElementalComparity.Advantage => constants.GetFloat(ConstantKeys.ConstFactorStrongBlockDmg) + hit.Target.Battle.StrongBlockBonus,
            ElementalComparity.Penalty => constants.GetFloat(ConstantKeys.ConstFactorWeakBlockDmg),
            _ => 1,
        };
    }

    /// <summary>The share of its mana that an enemy gets: more with every step of a cascade.</summary>
    private static float GetManaCharge(UnitBase target, int comboCnt)
    {
        if (target.MaxMp < 1 || target.HasFunction<IFunctionLimitManaCharge>()) return 0;
        var constants = target.Battle.Tables.ConstantRepository;
        float rate = MathF.Pow(constants.GetFloat(ConstantKeys.ConstFactorFieldBlockHitManaChargeComboRate), comboCnt);
        return MathF.Round(constants.GetInt(ConstantKeys.ConstFactorFieldBlockHitManaCharge) * rate) / target.MaxMp;
    }

    /// <summary>Changes the damage of blocks behind which a hero stands.</summary>
    private static List<BlockHitInfo> Scale(List<BlockHitInfo> hits, Func<ConstantRepository, long, float> change)
    {
        foreach (var hit in hits)
        {
            if (hit.BeingHero && hit.FunctionOutputs[0] is FunctionDamage damage)
                damage.Damage = Util.AbsCeilToLong(change(hit.Target.Battle.Tables.ConstantRepository, damage.Damage));
        }

        return hits;
    }
}
