using Game.Battle.Flow;
using QvMetaTable.Custom;
using QvValues;

namespace Game.Battle.Units;

/// <summary>A monster of a stage.</summary>
public sealed class FieldMonster : FieldUnit
{
    public FieldMonster(IBattle battle, int index, long uId, AwayData data, Rect volume)
        : base(battle, index, uId, data, awaken: false, ReadStat(battle, battle.Tables.MonsterCustomRepository.Get(data.TableId).Data.StatId, data.Level), volume) =>
        InitMonster();

    protected override void OnMetaIdChanged() => InitMonster();
}
