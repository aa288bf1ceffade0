using Game.Services;
using QvMetaTable.Custom;
using QvMetaTable.Tables;

namespace Game.Ui.Tooltips;

/// <summary>A monster of a stage.</summary>
public sealed class MonsterInfoData : UnitDataBase
{
    private readonly MonsterCustomData _monster;

    public MonsterInfoData(int index, int metaId, int level, int statId)
        : base(index, metaId, level)
    {
        _monster = Tables.MonsterCustomRepository.Get(metaId);
        ManaSkill = UnitSkill.Of(1, _monster.ManaSkill);

        // Most monsters just hit. That is worth a line only where somebody has written one.
        if (_monster.NormalSkill.Data is { IconName.Length: > 0, StrName.Length: > 0, StrDesc.Length: > 0 }) NormalSkill = UnitSkill.Of(1, _monster.NormalSkill);
        foreach (var (type, skill) in _monster.GetPassiveSkills) AddPassiveSkill(type, UnitSkill.Of(1, skill));
        foreach (var type in Stats) SetStat(type, Util.TotalStat(type, statId, level, 0, 0, 0, 0, 0));
    }

    public UnitSkill? NormalSkill { get; }

    public MonsterData GetMonsterData() => _monster.Data;
}
