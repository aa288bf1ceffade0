using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>Heroes who belong together. Owning and promoting them reaches the levels of their fate, and each level strengthens all heroes.</summary>
internal static class Fates
{
    public static List<int> ReachedLevels(MetaTableService tables, IReadOnlyList<HeroInventoryUnit> heroes) =>
    [
        .. tables.FateRepository.GetValues().SelectMany(fate => LevelsOf(tables, fate)
            .TakeWhile(level => ConditionsOf(level).All(condition => Progress(fate, condition.FateActivateType, heroes) >= condition.FateActivateValue))
            .Select(level => level.Id)),
    ];

    public static IReadOnlyDictionary<GlobalBuffType, float> BuffsOf(MetaTableService tables, IEnumerable<int> levelIds) =>
        Logics.ConvertFateToBuff(tables.FateLvRepository, levelIds).Buffs;

    public static IEnumerable<FateLvData> LevelsOf(MetaTableService tables, FateData fate) =>
        tables.FateLvRepository.GetValues().Where(level => level.FateLvGroupNum == fate.FateLvGroupNum);

    public static IEnumerable<FateLvData.FateActivate> ConditionsOf(FateLvData level) =>
        level.FateActivates.Where(condition => condition.FateActivateType != FateActivateType.None);

    public static int Progress(FateData fate, FateActivateType condition, IEnumerable<HeroInventoryUnit> heroes) => heroes
        .Where(hero => Array.Exists(fate.HeroIds, tied => tied.HeroId == hero.UnitMetaId))
        .Sum(hero => condition == FateActivateType.FateHeroPromote ? hero.PromoteCount : 1);
}
