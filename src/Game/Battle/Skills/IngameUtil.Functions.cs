using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using Game.Services;
using QvCore.Puzzle.Common;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <content>A skill's way from its caster to its targets, with everything on the way.</content>
public static partial class IngameUtil
{
    /// <summary>Lets a function of a skill act on those whom it means. All of it has happened and is counted when this returns.</summary>
    /// <param name="ignorePost">Whether nobody strikes back.</param>
    public static List<HitInfo> ApplyFunction(TargetInfo info, HitRecord recordType, SkillFunctionCustomData function, bool ignorePost = false) =>
        ApplyFunction(info.Caster, recordType, function, info.Caster.Battle.TeamManager.GetTargets(function, info), ignorePost);

    /// <inheritdoc cref="ApplyFunction(TargetInfo, HitRecord, SkillFunctionCustomData, bool)" />
    public static List<HitInfo> ApplyFunction(
        UnitBase caster, HitRecord recordType, SkillFunctionCustomData function, IReadOnlyList<UnitBase> targets, bool ignorePost = false)
    {
        List<HitInfo> hits = [];
        SkillFunctionCustomData? splash = null;
        if (function.Data.FunctionType is FunctionType.SplashDamageNormalPct or FunctionType.PuzzleSplashDamageNormalPct or FunctionType.ShieldBroken)
        {
            splash = function.Clone();
            splash.SetValue(0, function.Data.Value2);
        }

        foreach (var target in targets)
        {
            hits.Add(ApplyFunction(caster, recordType, function, target, ignorePost));
            if (splash == null) continue;
            foreach (var sided in caster.Battle.TeamManager.GetSidedUnit(target)) hits.Add(ApplyFunction(caster, recordType, splash, sided, ignorePost));
        }

        foreach (var hit in hits)
        {
            caster.Battle.Record(recordType, hit);
            foreach (var added in hit.AddedHits) caster.Battle.Record(recordType, added.Hit);
            foreach (var back in hit.CasterHits) caster.Battle.Record(recordType, back.Hit);
        }

        return hits;
    }

    /// <summary>A hit by a function of a status effect. Nobody dodges it, and it is not applied yet.</summary>
    public static SkillHitInfo ProcessStatusEffectFunction(
        StatusEffectFunctionCustomData function, UnitBase target, IReadOnlyList<float> values, UnitBase? caster, SkillFunctionCustomData[] linkFunctions)
    {
        var hit = Hit.CreateSkillHit(function, values, target, caster, linkFunctions);
        foreach (var damage in hit.FunctionOutputs.OfType<FunctionDamage>()) damage.Cause = FunctionDamage.eCause.StatusEffect;
        return hit;
    }

    /// <summary>Shares damage among those who are linked.</summary>
    public static void PreFunction(HitInfo hit)
    {
        foreach (var damage in hit.FunctionOutputs.OfType<FunctionDamage>())
        {
            if (damage is { IsDodge: true } or { ForceSetHp: true } or FunctionDamageAlwaysHit) continue;
            if (!hit.Target.HasFunction<FunctionDamageLink>(out var links)) return;
            var units = FunctionDamageLink.GetLinkUnits(hit.Target);
            damage.Damage = Math.Min(Util.AbsCeilToLong((float)damage.Damage / Math.Max(units.Count, 1)), -1);
            foreach (var unit in units)
            {
                if (unit != hit.Target) hit.AddedHits.Add(new SubHit(links[0].LinkFx, hit.Share(unit, new FunctionDamage { Damage = damage.Damage })));
            }
        }
    }

    /// <summary>Adds what comes back to the caster: health that he drains, and counter-attacks.</summary>
    public static void PostFunction(HitInfo hit, UnitBase caster)
    {
        foreach (var damage in hit.FunctionOutputs.OfType<FunctionDamage>())
        {
            if (damage.IsDodge) continue;
            if (damage is FunctionVampDamage vamp)
            {
                var heal = new SkillHitInfo(FunctionType.HealNormal, caster, hit.Target);
                heal.FunctionOutputs.Add(new FunctionHeal { Heal = Util.AbsCeilToLong(damage.Damage * -vamp.Pct) });
                hit.AddedHits.Add(new SubHit(vamp.VampFx, heal));
            }

            // A hero only lends his strength to the stage and its blocks. Nobody strikes back at a friend for that, nor from the ground.
            if (caster.MyTeamType == hit.Target.MyTeamType || hit.Target.IsHpZero) continue;
            foreach (var counter in hit.Target.Functions<FunctionCounterDamage>())
            {
                if (counter.Specify != BlockType.None && (hit as BlockHitInfo)?.Attack.Type != counter.Specify) continue;
                var back = new SkillHitInfo(FunctionType.DamageNormal, caster, hit.Target);
                back.FunctionOutputs.Add(new FunctionDamage
                {
                    Damage = Hit.GetSkillDamage(hit.Target, caster, Hit.CheckCritical(hit.Target), counter.DamagePct),
                    Cause = FunctionDamage.eCause.Counter,
                });
                hit.CasterHits.Add(new SubHit(counter.CounterFx, back));
            }
        }
    }

    private static HitInfo ApplyFunction(UnitBase caster, HitRecord recordType, SkillFunctionCustomData function, UnitBase target, bool ignorePost)
    {
        var hit = Hit.CreateSkillHit(function, target, caster);
        foreach (var damage in hit.FunctionOutputs.OfType<FunctionDamage>())
        {
            damage.Cause = recordType switch
            {
                HitRecord.Helper => FunctionDamage.eCause.Boost,
                HitRecord.UnitSkill => FunctionDamage.eCause.Skill,
                _ => damage.Cause,
            };
        }

        PreFunction(hit);
        if (!ignorePost) PostFunction(hit, caster);
        hit.ApplyFunction();

        // Nobody gets a status effect from a blow that missed, nor from the dead or as one of them, unless it answers a death.
        bool someoneFell = caster.IsHpZero || target.IsHpZero;
        if (!hit.IsAllDodge && (!someoneFell || function.Data.FunctionConditionType == FunctionConditionType.CharacterDead))
            hit.AddStatusEffect(caster, function, isFromStage: recordType == HitRecord.StageEffect);
        return hit;
    }
}
