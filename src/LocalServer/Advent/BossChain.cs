using QvApiModels.Advent;
using QvApiModels.ErrorCodes;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>All levels of all phases of one boss in a row, each with its bar of health.</summary>
internal sealed class BossChain
{
    private readonly List<Bar> _bars = [];

    public BossChain(MetaTableService tables, int listId)
    {
        ListId = listId;
        foreach (AdventBossData phase in tables.AdventBossRepository.GetDatas(listId))
        {
            UnitStatData stats = tables.UnitStatRepository.GetOrThrow(tables.MonsterRepository.GetOrThrow(phase.MonsterId).StatId);
            _bars.AddRange(Enumerable.Range(1, phase.EndLevel).Select(level => new Bar(phase, level, Logics.GetHPPerLevel(stats, level))));
        }
    }

    public int ListId { get; }

    public int LastStep => _bars.Count - 1;

    /// <summary>Of all bars together.</summary>
    public long Health => _bars.Sum(bar => bar.Health);

    public Bar this[int step] => _bars[step];

    /// <summary>The boss that waits at the end of an operation.</summary>
    public static BossChain Behind(MetaTableService tables, AdventOperationData operation) => new(
        tables, tables.AdventBossRepository.GetDatasByDifficulty(operation.Difficulty).First(phase => phase.GroupNum == operation.GroupNum).BossGroupId);

    /// <summary>Where a report says that the boss stands. One that no battle could have made refuses the call.</summary>
    public int StepOf(int bossId, int level, long health)
    {
        int step = _bars.FindIndex(bar => bar.Phase.Id == bossId && bar.Level == level);
        Refusal.If(step < 0, QvErrorCode.ECA_ADVENT_RAID_META_DATA_NOT_EXIST, "The boss has no such step.");
        Refusal.If(health < 0, QvErrorCode.EC_INVALID_REQUEST, "The boss's health is negative.");
        return step;
    }

    /// <summary>The health of this bar and of those to come.</summary>
    public long LeftIn(March march) => march.Health + _bars.Skip(march.Step + 1).Sum(bar => bar.Health);

    public AdventBossRaid Describe(March march, bool wasBeatenBefore) => new()
    {
        BossListId = ListId,
        BossId = _bars[march.Step].Phase.Id,
        Level = _bars[march.Step].Level,
        CurrentHp = march.Health,
        MaxHp = _bars[march.Step].Health,
        IsFirstClear = wasBeatenBefore,
    };

    /// <summary>One level of one phase.</summary>
    public sealed record Bar(AdventBossData Phase, int Level, long Health);
}
