using Game.Battle.Flow;
using QvValues;

namespace Game.Battle.Units;

/// <summary>A defender in a guild war, with the health that earlier attackers have left.</summary>
public sealed class FieldWarMember : FieldHero
{
    public FieldWarMember(IBattle battle, int index, long uId, WarMemberAwayData data, Rect volume)
        : base(battle, index, uId, data, volume)
    {
        SetHealth(data.CurrentHp, MaxHp);
        IsDead = FellEarlier = IsHpZero;
    }

    /// <summary>Whether an earlier attack has felled the defender. Nobody brings him back then: damage stays.</summary>
    public bool FellEarlier { get; }
}
