using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The rewards that the other tables name.</summary>
public sealed class RewardRepository : QvDictRepository<RewardData, int>
{
    public override string TableFileName => "reward_data";

    /// <summary>The rewards without their empty entries.</summary>
    public IReadOnlyDictionary<int, SortedRewardData> SortedRewardDatas { get; private set; } = new Dictionary<int, SortedRewardData>();

    /// <summary>All rewards as they stand in the table.</summary>
    public List<RewardData> GetDatas() => [.. GetValues()];

    /// <summary>A reward without its empty entries, or null.</summary>
    public SortedRewardData? GetData(int rewardId) => SortedRewardDatas.GetValueOrDefault(rewardId);

    /// <summary>Several rewards in the order of the ids. Unknown ones are left out.</summary>
    public List<SortedRewardData> GetDatas(List<int> rewardIds) => [.. rewardIds.Select(GetData).OfType<SortedRewardData>()];

    protected override int KeySelector(RewardData row) => row.Id;

    protected override void Postprocess(IReadOnlyList<RewardData> loaded)
    {
        base.Postprocess(loaded);
        SortedRewardDatas = Rows.ToDictionary(row => row.Id, row => new SortedRewardData(row));
    }
}
