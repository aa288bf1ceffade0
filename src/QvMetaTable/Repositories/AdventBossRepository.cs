using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Repositories;

/// <summary>The phases of the advent raid bosses.</summary>
public sealed class AdventBossRepository : QvDictRepository<AdventBossData, int>
{
    private Dictionary<int, List<AdventBossData>> _dicGroup = [];
    private Dictionary<AdventDifficulty, List<AdventBossData>> _dicDifficulty = [];

    public override string TableFileName => "advent_boss_data";

    protected override int KeySelector(AdventBossData row) => row.Id;

    /// <summary>The phases of a boss, first to last.</summary>
    public IReadOnlyList<AdventBossData> GetDatas(int groupId) => _dicGroup.GetValueOrDefault(groupId, []);

    /// <summary>The phases of all bosses at a difficulty, in the order of their monsters.</summary>
    public IReadOnlyList<AdventBossData> GetDatasByDifficulty(AdventDifficulty difficulty) => _dicDifficulty.GetValueOrDefault(difficulty, []);

    public AdventBossData? GetLastData(int bossGroupId) =>
        _dicGroup.TryGetValue(bossGroupId, out List<AdventBossData>? phases) ? phases[^1] : null;

    /// <summary>Whether the boss has reached the end of its last phase. An unknown boss is an error, as in all lookups below.</summary>
    public bool IsLastStep(int groupId, int mobId, int mobLv) => _dicGroup[groupId].IsLastStep(mobId, mobLv);

    /// <summary>The monster that the boss is after this level: that of the next phase once the phase's end is reached.</summary>
    public int GetNextMonsterId(int bossId, int mobId, int mobLv) => _dicGroup[bossId].GetNextMonsterId(bossId, mobId, mobLv);

    /// <summary>A phase of the boss by its number, from 1.</summary>
    public AdventBossData GetByPhase(int bossId, int phase) => _dicGroup[bossId][phase - 1];

    /// <summary>The phase in which the boss is this monster.</summary>
    public AdventBossData Get(int bossListId, int mobId)
    {
        AdventBossData? phase = _dicGroup[bossListId].Find(row => row.MonsterId == mobId);
        return phase != null ? phase : throw new InvalidDataException($"BossId : {bossListId}, MobId : {mobId}");
    }

    /// <summary>The boss's level counted on from phase to phase.</summary>
    public int GetRaidLv(int bossId, int mobId, int mobLv) => _dicGroup[bossId].GetRaidLv(mobId, mobLv);

    protected override void Postprocess(IReadOnlyList<AdventBossData> loaded)
    {
        base.Postprocess(loaded);
        _dicGroup = Rows.OrderBy(phase => phase.Id).GroupBy(phase => phase.BossGroupId).ToDictionary(group => group.Key, group => group.ToList());
        _dicDifficulty = loaded.OrderBy(phase => phase.MonsterId).GroupBy(phase => phase.OperationDifficulty)
            .ToDictionary(group => group.Key, group => group.ToList());
    }
}
