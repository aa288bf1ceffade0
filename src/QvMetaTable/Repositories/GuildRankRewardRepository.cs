using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the guild ranks earn.</summary>
public sealed class GuildRankRewardRepository : QvDictRepository<GuildRankRewardData, int>
{
    public override string TableFileName => "guild_rank_reward_data";

    protected override int KeySelector(GuildRankRewardData row) => row.Id;

    /// <summary>The bands in the order of their ids.</summary>
    public List<GuildRankRewardData> GetDatas() => [.. GetValues().OrderBy(band => band.Id)];

    /// <summary>The last rank that has a band of its own, 0 when there is none.</summary>
    public int GetConstantMaxRank() =>
        GetValues().Where(band => band.Type == ValueConfigType.Constant).Select(band => band.MaxRankValue).Append(0).Max();
}
