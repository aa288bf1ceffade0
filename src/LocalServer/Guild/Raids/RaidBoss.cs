using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Tables;

namespace LocalServer.Guild.Raids;

/// <summary>All levels of one raid boss in a row, so that the damage of a whole raid tells where the boss stands.</summary>
internal sealed class RaidBoss
{
    private readonly List<Level> _levels = [];

    private RaidBoss(MetaTableService tables, GuildRaidBossListData row)
    {
        Row = row;
        foreach (GuildRaidBossData phase in tables.GuildRaidBossRepository.GetData(row.Id)!)
        {
            UnitStatData stats = tables.UnitStatRepository.GetOrThrow(tables.MonsterRepository.GetOrThrow(phase.MonsterId).StatId);
            for (int monsterLevel = 1; monsterLevel <= phase.EndLevel; monsterLevel++)
            {
                long health = Logics.GetHPPerLevel(stats, monsterLevel);
                Health += health;
                _levels.Add(new Level(_levels.Count + 1, phase.MonsterId, monsterLevel, health, Health));
            }
        }
    }

    public GuildRaidBossListData Row { get; }

    /// <summary>Of all levels together.</summary>
    public long Health { get; }

    public Level Last => _levels[^1];

    public static RaidBoss Of(Call call, int bossId) => call.Derived(All)[bossId];

    /// <summary>The bosses of one raid, from the easiest to the hardest. The colours take turns.</summary>
    public static List<RaidBoss> Choices(Call call, long raidNumber)
    {
        IReadOnlyDictionary<int, List<int>> chains = call.Tables.GuildRaidBossListRepository.CandidateGroups;
        int easiest = chains.Keys.Order().ElementAt(Calendar.TurnOf(raidNumber, chains.Count));
        return [.. chains[easiest].DefaultIfEmpty(easiest).Select(id => Of(call, id))];
    }

    /// <summary>The level that is being fought after so much damage; the last one when all are beaten.</summary>
    public Level After(long damage) => _levels.Find(level => damage < level.FallsAt) ?? Last;

    public int LevelsBeatenBy(long damage) => _levels.Count(level => level.FallsAt <= damage);

    private static Dictionary<int, RaidBoss> All(MetaTableService tables) =>
        tables.GuildRaidBossListRepository.GetValues().ToDictionary(row => row.Id, row => new RaidBoss(tables, row));

    /// <summary>One level of the boss.</summary>
    /// <param name="FallsAt">The damage of the whole raid at which it is beaten.</param>
    public sealed record Level(int Number, int MonsterId, int MonsterLevel, long Health, long FallsAt);
}
