using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The guild raid bosses.</summary>
public sealed class GuildRaidBossListRepository : QvDictRepository<GuildRaidBossListData, int>
{
    /// <summary>The bosses that follow one another from difficulty to difficulty, by the first of them. One that stands alone has an empty list.</summary>
    public IReadOnlyDictionary<int, List<int>> CandidateGroups { get; private set; } = new Dictionary<int, List<int>>();

    /// <summary>The easiest bosses.</summary>
    public List<int> CandidateKeyList => [.. CandidateGroups.Keys];

    public override string TableFileName => "guild_raid_boss_list_data";

    protected override int KeySelector(GuildRaidBossListData row) => row.Id;

    protected override void Postprocess(IReadOnlyList<GuildRaidBossListData> loaded)
    {
        base.Postprocess(loaded);
        CandidateGroups = Rows.Where(boss => boss.Difficulty == GuildRaidDifficulty.Easy).ToDictionary(boss => boss.Id, GetChain);
    }

    /// <summary>A chain that names a missing boss, or one that it already has, ends there.</summary>
    private List<int> GetChain(GuildRaidBossListData first)
    {
        var chain = new List<int>();
        for (GuildRaidBossListData? boss = first; boss != null && !chain.Contains(boss.Id); boss = Get(boss.NextRaidBossId))
            chain.Add(boss.Id);
        return chain.Count > 1 ? chain : [];
    }
}
