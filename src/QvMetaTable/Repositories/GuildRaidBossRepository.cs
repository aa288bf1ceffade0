using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The phases of the guild raid bosses.</summary>
public sealed class GuildRaidBossRepository : QvDictRepository<GuildRaidBossData, int>
{
    private readonly RowGroups<GuildRaidBossData, int> _phases = new(phase => phase.RaidBossId);

    public override string TableFileName => "guild_raid_boss_data";

    protected override int KeySelector(GuildRaidBossData row) => row.Id;

    /// <summary>The phases of all bosses.</summary>
    public IReadOnlyDictionary<int, List<GuildRaidBossData>> RaidBossIds => _phases.All;

    /// <summary>The length of the longest phase.</summary>
    public int MaxLevel => GetValues().Select(phase => phase.EndLevel).Append(0).Max();

    /// <summary>The phases of a boss, first to last. Null for an unknown boss.</summary>
    public IReadOnlyList<GuildRaidBossData>? GetData(int raidBossId) => _phases.Get(raidBossId);

    /// <summary>The phase in which the boss is this monster.</summary>
    public GuildRaidBossData? GetData(int bossListMetaId, int mobId) =>
        _phases.Get(bossListMetaId)?.FirstOrDefault(phase => phase.MonsterId == mobId);

    /// <summary>The phase to which a raid level belongs. Levels count on from phase to phase.</summary>
    public GuildRaidBossData? GetDataWithLevel(int raidBossId, int curLevel)
    {
        foreach (GuildRaidBossData phase in _phases.Get(raidBossId) ?? [])
        {
            if (curLevel <= phase.EndLevel)
                return phase;
            curLevel -= phase.EndLevel;
        }

        return null;
    }

    protected override void Postprocess(IReadOnlyList<GuildRaidBossData> loaded)
    {
        base.Postprocess(loaded);
        _phases.Replace(loaded);
    }
}
