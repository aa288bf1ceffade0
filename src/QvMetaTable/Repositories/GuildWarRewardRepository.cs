using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the ranks of guild wars earn.</summary>
public sealed class GuildWarRewardRepository : QvDictRepository<GuildWarRewardData, int>
{
    public override string TableFileName => "guild_war_reward_data";

    protected override int KeySelector(GuildWarRewardData row) => row.Id;

    /// <summary>The bands in the order of their ids.</summary>
    public List<GuildWarRewardData> GetDatas() => [.. GetValues().OrderBy(band => band.Id)];
}
