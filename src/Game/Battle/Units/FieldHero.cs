using Game.Battle.Flow;
using QvValues;

namespace Game.Battle.Units;

/// <summary>A hero of another player.</summary>
public class FieldHero : FieldUnit
{
    public FieldHero(IBattle battle, int index, long uId, HeroAwayData data, Rect volume)
        : base(battle, index, uId, data, awaken: false, data.Stat, volume)
    {
        (CostumeMetaId, PromoteCount) = (data.CostumeMetaId, data.PromoteCount);
        InitHero(data.SkillLevels);
    }

    protected override void OnMetaIdChanged() => InitHero([1, 1, 1]);
}
