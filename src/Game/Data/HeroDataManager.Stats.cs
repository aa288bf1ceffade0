using Game.Services;
using QvApiModels.Hero;
using QvCore.Logics;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>How strong the heroes are.</content>
public sealed partial class HeroDataManager
{
    private readonly Dictionary<long, long[]> _stats = [];
    private readonly Dictionary<int, int> _powers = [];

    /// <summary>Works out a hero's values, at the given level if one is given.</summary>
    public void SetStat(HeroInventoryUnitWithCostume hero, int level = 0)
    {
        if (GetUnitData(hero.UnitMetaId) is not { } unit) return;
        long[] stats = _stats[hero.Id] = new long[(int)StatType.Accuracy + 1];
        for (var type = StatType.Hp; type <= StatType.Accuracy; type++)
        {
            var (added, percent) = Util.EquipStat(type, unit.EquipWeaponId, unit.EquipArmorId, unit.EquipAccessoryId, hero.EquipLevels ?? []);
            stats[(int)type] = Util.TotalStat(type, unit.StatId, level == 0 ? hero.Level : level, hero.PromoteCount, added, percent, GetGlobalBuffValue(type), 0);
        }
    }

    public void SetStat(long slotId, int level = 0)
    {
        if (GetHeroInventoryUnit(slotId) is { } hero) SetStat(hero, level);
        else Log.Error($"hero none slotId = {slotId}");
    }

    public long GetUnitStat(long slotId, StatType type) => _stats.TryGetValue(slotId, out long[]? stats) ? stats[(int)type] : 0;

    /// <summary>Works out the battle power of a hero. One whom the player does not have counts as just born.</summary>
    public void SetPower(int unitMetaId)
    {
        var hero = GetHeroInventoryUnitMetaId(unitMetaId);
        _powers[unitMetaId] = hero != null
            ? Logics.GetBattlePower(AllTables, hero, _globalBuffValues)
            : Logics.GetBattlePower(AllTables, Newborn(unitMetaId), null);
    }

    public int GetUnitPower(int unitMetaId)
    {
        if (!_powers.ContainsKey(unitMetaId)) SetPower(unitMetaId);
        return _powers[unitMetaId];
    }

    /// <summary>The power of each hero by slot, the strongest first.</summary>
    public OrderedDictionary<long, int> GetUnitAllPowers() =>
        new(_heroes.Select(hero => KeyValuePair.Create(hero.Id, GetUnitPower(hero.UnitMetaId))).OrderByDescending(static power => power.Value));

    /// <summary>The strongest heroes, and what they are worth together.</summary>
    public (OrderedDictionary<long, int> Powers, int Sum) GetHighestPowers(int heroCount)
    {
        var powers = new OrderedDictionary<long, int>(GetUnitAllPowers().Take(heroCount));
        return (powers, powers.Values.Sum());
    }

    private static HeroInventoryUnit Newborn(int unitMetaId) =>
        new() { UnitMetaId = unitMetaId, Level = 1, SkillLevels = GetNewSkillLevels((int)(GetUnitData(unitMetaId)?.BirthGrade ?? BirthGrade.None)) };
}
