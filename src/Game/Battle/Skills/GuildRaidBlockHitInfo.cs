using System.Collections;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <summary>A hit by blocks on the boss of a guild's raid, which has a weak point.</summary>
public sealed class GuildRaidBlockHitInfo(BlockAttack attack, FieldRaidBoss boss) : BlockHitInfo(attack, boss)
{
    private bool _weakHit;
    private bool _paralyzeHit;

    public override void ApplyFunction()
    {
        bool wasParalyzed = boss.HasFunction<FunctionParalyze>();
        _weakHit = Attack.X == boss.WeakColumn;
        if (FunctionOutputs[0] is FunctionDamageManaCharge damage)
        {
            if (_weakHit)
            {
                float rate = boss.Battle.Tables.ConstantRepository.GetFloat(ConstantKeys.GuildRaidIngameWeakpointAddBlockDamageRate);
                damage.Damage = Util.AbsCeilToLong((rate + 1) * damage.Damage);
            }

            if (_weakHit || wasParalyzed) damage.ApplyMpPct = 0;
        }

        base.ApplyFunction();
        boss.BlockHit(Attack);
        _paralyzeHit = !wasParalyzed && boss.HasFunction<FunctionParalyze>();
    }

    public override IEnumerator UIHit()
    {
        yield return base.UIHit();
        if (IsAllDodge) yield break;
        if (_weakHit) boss.UI.WeakHit();
        if (_paralyzeHit) boss.UI.Paralyzed(true);
    }
}
