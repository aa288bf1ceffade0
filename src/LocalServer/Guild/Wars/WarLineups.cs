using LocalServer.Guild.Decks;
using LocalServer.Heroes;
using LocalServer.People;
using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Guild.Wars;

/// <summary>The defending heroes of a guild's war as they were when they were posted. They are kept apart from the war, which is saved every turn.</summary>
internal sealed class WarLineups
{
    public Dictionary<long, Lineup> ByUser { get; set; } = [];

    /// <summary>Posts somebody's present defence, unhurt.</summary>
    public WarFighter Post(Call call, Person person)
    {
        List<HeroInventoryUnitWithCostume> heroes = [.. GuildDecks.DefenceOf(call, person, decks => decks.WarDefence).Select(HeroRules.Copy)];
        ByUser[person.UserId] = new Lineup { Heroes = heroes, FateLevels = [.. person.FateLevels] };
        float fateHealth = Fates.BuffsOf(call.Tables, person.FateLevels).GetValueOrDefault(GlobalBuffType.AllHeroMaxHPIncrese);
        long[] health = [.. heroes.Select(hero => (long)MathF.Ceiling(WarRules.Of(call).HealthRate * HealthOf(call.Tables, hero, fateHealth)))];
        return new WarFighter { UserId = person.UserId, Power = heroes.Sum(hero => hero.BattlePower), MaxHealth = health, Health = [.. health] };
    }

    private static long HealthOf(MetaTableService tables, HeroInventoryUnit hero, float fateHealth)
    {
        UnitData unit = tables.UnitRepository.GetOrThrow(hero.UnitMetaId);
        int[] gear = Logics.EquipmentIds(unit, hero.EquipLevels!, tables.EquipmentLvRepository);
        (float constant, float percent) = Logics.SumEquipment(EquipmentStat.MaxHP, gear, tables.EquipmentReinforceRepository);
        UnitStatData stats = tables.UnitStatRepository.GetOrThrow(unit.StatId);
        return Logics.TotalStat(tables.ConstantRepository, StatType.Hp, stats, hero.Level, hero.PromoteCount, constant, percent, fateHealth);
    }

    /// <summary>One fighter's defence.</summary>
    public sealed class Lineup
    {
        public List<HeroInventoryUnitWithCostume> Heroes { get; set; } = [];

        public List<int> FateLevels { get; set; } = [];
    }
}
