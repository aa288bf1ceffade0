using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Tables;

namespace LocalServer.Battles;

/// <summary>
/// What no troop can do. A refused honest battle is worse than a believed lie, so the limits lie more than ten times above good play: there they
/// still tell a beginner who claims to have beaten the last boss in one turn.
/// </summary>
internal static class TroopLimits
{
    public const int LongestCombo = 200;

    /// <summary>In multiples of the troop's power. An ordinary turn does 0.4; a board that bursts all over, with every skill at once, may do 10.</summary>
    private const long DamageInTurn = 5;

    /// <summary>A raid's boss stands still, and the guild's bonus and boosts add up: there the best troop reaches what it is far from elsewhere.</summary>
    private const int RaidBonus = 4;

    /// <summary>Heals give back what was lost, and a troop has some three times as much health as power.</summary>
    private const long HealInTurn = 10;

    /// <summary>Poison and stage effects take up to this part of the enemies' health, whoever the troop is.</summary>
    private const long WearInTurn = 20;

    /// <summary>For one great turn among few, skills and boosts between the moves, and reports that got lost.</summary>
    private const int SpareTurns = 2;

    /// <summary>
    /// In milliseconds. At double speed, with automatic play, the quickest of 63 turns took 683 and the middle one 2,000: one match of three blocks
    /// that nobody answers. Walking up to the foes comes on top.
    /// </summary>
    private const long ShortestTurn = 500;

    /// <summary>Of the turns that a client tells of, so many as fit into the battle's time.</summary>
    public static int TurnsWithin(int told, long begunAt, long now) => (int)Math.Min(told, (now - begunAt) / ShortestTurn);

    public static long MostDamage(long power, int turns, long foesHealth) => (turns + SpareTurns) * ((power * DamageInTurn) + (foesHealth / WearInTurn));

    public static long MostRaidDamage(long power, int turns, long bossHealth) => RaidBonus * MostDamage(power, turns, bossHealth);

    public static long MostHeal(long power, int turns) => (turns + SpareTurns) * power * HealInTurn;

    /// <summary>The least that monsters of these levels have together. Empty places have the id 0.</summary>
    public static long HealthOfMonsters(MetaTableService tables, params ReadOnlySpan<(int Id, int Level)> monsters)
    {
        long health = 0;
        foreach ((int id, int level) in monsters)
            if (tables.MonsterRepository.Get(id) is { } monster) health += Logics.GetHPPerLevel(tables.UnitStatRepository.GetOrThrow(monster.StatId), level);
        return health;
    }

    /// <summary>The least that heroes have together, before promotions and equipment.</summary>
    public static long HealthOfHeroes(MetaTableService tables, IEnumerable<HeroInventoryUnit> heroes) => heroes.Sum(hero =>
        Logics.GetHPPerLevel(tables.UnitStatRepository.GetOrThrow(tables.UnitRepository.GetOrThrow(hero.UnitMetaId).StatId), hero.Level));

    /// <summary>The waves before the last are drawn anew for each battle, so only the last one counts.</summary>
    public static long HealthOfLastWave(MetaTableService tables, WaveStageData stage) => HealthOfMonsters(
        tables, (stage.WBM1Unit, stage.WBM1Lv), (stage.WBM2Unit, stage.WBM2Lv), (stage.WBM3Unit, stage.WBM3Lv), (stage.WBM4Unit, stage.WBM4Lv), (stage.WBM5Unit, stage.WBM5Lv));
}
