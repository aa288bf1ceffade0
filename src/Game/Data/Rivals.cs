using Game.Shell;
using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable.Defines;

namespace Game.Data;

/// <summary>How strong other players are: their heroes, and what their fates add to them.</summary>
internal sealed class Rivals
{
    private Dictionary<long, Dictionary<GlobalBuffType, float>> _fateBuffs = [];

    public static int PowerOf(HeroInventoryUnit? hero, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs) =>
        hero is null ? 0 : Logics.GetBattlePower(GameService.Instance.MetaTableManager.MetaTableService, hero, fateBuffs);

    public static int PowerOf(IEnumerable<HeroInventoryUnit>? heroes, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs) =>
        heroes?.Sum(hero => PowerOf(hero, fateBuffs)) ?? 0;

    public void Clear() => _fateBuffs.Clear();

    public void Replace(Dictionary<long, Dictionary<GlobalBuffType, float>> fateBuffs) => _fateBuffs = fateBuffs;

    /// <summary>Takes over the fates of a player in place of those known before.</summary>
    public void SetFates(long userId, List<int> fateLvIds) => _fateBuffs[userId] = HeroDataManager.GetFateBuffValue(fateLvIds);

    public Dictionary<GlobalBuffType, float>? FateBuffsOf(long userId) => _fateBuffs.GetValueOrDefault(userId);

    public int PowerOf(long userId, HeroInventoryUnit? hero) => PowerOf(hero, FateBuffsOf(userId));

    public int PowerOf(long userId, IEnumerable<HeroInventoryUnit>? heroes) => PowerOf(heroes, FateBuffsOf(userId));
}
