using Game.Services;
using Game.Shell;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Tooltips;

/// <summary>
/// A hero of another player, with everything that raises its values and what the battlefield makes of them. On that side there is no board to play
/// with, so some have another skill there, and nobody is awakened.
/// </summary>
public sealed class UnitInfoData : UnitDataBase
{
    private readonly UnitCustomData _unit;
    private readonly Dictionary<StatType, long> _defaultValues;

    /// <param name="skillLevels">Of the active skill and the two passive ones.</param>
    /// <param name="equipLevels">Of weapon, armour and accessory.</param>
    public UnitInfoData(
        int index, int metaId, int level, int statId, int[] skillLevels, int[] equipLevels, bool isAwaken, int promoteCount,
        IReadOnlyDictionary<GlobalBuffType, float>? globalBuffs)
        : base(index, metaId, level)
    {
        (IsAwaken, PromoteCount) = (isAwaken, promoteCount);
        _unit = Tables.UnitCustomRepository.Get(metaId);
        if (skillLevels is [var active, ..]) ManaSkill = UnitSkill.Of(active, _unit.GetMobManaSkillByLevel(active));
        if (skillLevels is [_, var first, ..] && level >= _unit.Data.GetPassive1Lv)
            AddPassiveSkill(PassiveSkillType.Passive1, UnitSkill.Of(first, _unit.GetPassiveSkillByLevel(0, first)));
        if (skillLevels is [_, _, var second, ..] && level >= _unit.Data.GetPassive2Lv)
            AddPassiveSkill(PassiveSkillType.Passive2, UnitSkill.Of(second, _unit.GetPassiveSkillByLevel(1, second)));

        _defaultValues = Stats.ToDictionary(static type => type, type =>
        {
            var (added, share) = Util.EquipStat(type, _unit.Data.EquipWeaponId, _unit.Data.EquipArmorId, _unit.Data.EquipAccessoryId, equipLevels);
            var (fateAdded, fateShare) = Util.FateStat(type, globalBuffs);
            return Util.TotalStat(type, statId, level, promoteCount, added, share, fateAdded, fateShare);
        });
        ApplyField(Util.GetField(Mode));
    }

    public bool IsAwaken { get; }

    public int PromoteCount { get; }

    private static GameMode Mode => GameService.Instance.DataManager.GameMode.GameMode;

    public UnitData GetUnitData() => _unit.Data;

    /// <summary>Another field was chosen for the duel.</summary>
    public void UpdateFieldUnitStatData()
    {
        if (Mode == GameMode.GuildDuel) ApplyField(Util.GetGuildDuelStatRateData());
    }

    private void ApplyField(FieldUnitStatRateData? field)
    {
        foreach (var (type, value) in _defaultValues) SetStat(type, (long)MathF.Ceiling((field is null ? 1 : Util.Stat(field, type)) * value));
    }
}
