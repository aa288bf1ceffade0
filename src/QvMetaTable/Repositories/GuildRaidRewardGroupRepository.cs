using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the levels of guild raids earn.</summary>
public sealed class GuildRaidRewardGroupRepository : QvDictRepository<GuildRaidRewardGroupData, int>
{
    private readonly RowGroups<GuildRaidRewardGroupData, int> _groups = new(reward => reward.RewardGroupId);

    public override string TableFileName => "guild_raid_reward_group_data";

    protected override int KeySelector(GuildRaidRewardGroupData row) => row.Id;

    /// <summary>The rewards of a boss, in the order of their ids.</summary>
    public IReadOnlyList<GuildRaidRewardGroupData> GetGroupData(int groupId) => _groups.Get(groupId) ?? [];

    /// <summary>The reward of a raid level, 0 when there is none.</summary>
    public int GetRewardId(int groupId, int level) =>
        GetGroupData(groupId).FirstOrDefault(reward => reward.Level == level) is { } found ? found.RewardId : 0;

    /// <summary>The rewards of all levels up to this one.</summary>
    public List<int> GetRewardIdsByMaxLevel(int groupId, int maxLevel) =>
        [.. GetGroupData(groupId).Where(reward => reward.Level <= maxLevel).Select(reward => reward.RewardId)];

    protected override void Postprocess(IReadOnlyList<GuildRaidRewardGroupData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(Rows.OrderBy(reward => reward.Id));
    }
}
