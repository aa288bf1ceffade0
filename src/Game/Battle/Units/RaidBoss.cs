using System.Collections;
using Game.Battle.Flow;
using QvMetaTable.Custom;
using QvValues;

namespace Game.Battle.Units;

/// <summary>
/// A boss of many levels and shapes. When it falls it rises as the next of them, with everything that is on it, until it is the last.
/// </summary>
public abstract class RaidBoss : FieldUnit
{
    protected RaidBoss(IBattle battle, int index, long uId, AwayData data, Rect volume, long curHp, long maxHp)
        : base(battle, index, uId, data, awaken: false, ReadStat(battle, battle.Tables.MonsterCustomRepository.Get(data.TableId).Data.StatId, data.Level), volume)
    {
        InitMonster();
        SetHealth(curHp, maxHp);
    }

    /// <summary>Whether nothing comes after this level and shape.</summary>
    public abstract bool IsMaxLv { get; }

    public override bool IsBeaten => IsHpZero && IsMaxLv;

    /// <summary>Whether the boss has fallen and will rise as its next self.</summary>
    public bool CanRevive => IsHpZero && !IsMaxLv;

    public override IReadOnlyList<StatusEffect> Die()
    {
        IsDead = true;
        return [];
    }

    /// <summary>Leaves at the end of the battle.</summary>
    public IEnumerator Leave()
    {
        ClearFunction();
        foreach (var effect in IngStatusEffects.Values.ToArray())
        {
            UI.RemoveStatusEffect(effect.TableId, this);
            effect.Clear();
        }

        IngStatusEffects.Clear();
        yield return UI.PlayLeave();
    }

    protected override void OnMetaIdChanged() => InitMonster();
}
