using System.Collections.Concurrent;
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Repositories;

/// <summary>What expeditions may bring.</summary>
public sealed class ExpeditionRewardRepository : QvRepository<ExpeditionRewardData>, IVerify
{
    private readonly ConcurrentDictionary<int, List<ExpeditionRewardData>> _dict = new();
    private Dictionary<int, List<ExpeditionRewardData>> _dicSameRewardOnlyOne = [];

    public override string TableFileName => "expedition_reward_data";

    /// <summary>The rewards of a group, in the order of their numbers. An unknown group is an error, as in the two lookups below.</summary>
    public IReadOnlyList<ExpeditionRewardData> Get(int id) => _dict[id];

    public ExpeditionRewardData? Get(int id, int rewardNum) => _dict[id].Find(reward => reward.RewardNum == rewardNum);

    /// <summary>The first and the second headline reward, as far as the group has them.</summary>
    public List<ExpeditionRewardData> GetMainReward(int id)
    {
        List<ExpeditionRewardData> rewards = _dict[id];
        ExpeditionRewardData?[] main =
        [
            rewards.Find(reward => reward.MainReward == ExpeditionMainReward.First),
            rewards.Find(reward => reward.MainReward == ExpeditionMainReward.Second),
        ];
        return [.. main.OfType<ExpeditionRewardData>()];
    }

    /// <summary>The rewards of a group without those that give the same thing in another amount. Null for an unknown group.</summary>
    public IReadOnlyList<ExpeditionRewardData>? GetSameRewardOnlyOne(int id) => _dicSameRewardOnlyOne.GetValueOrDefault(id);

    public (bool Success, string Report) Verify(MetaTableService service) =>
        VerifyUtils.VerifyRows(TableFileName, _dict.Values.SelectMany(rewards => rewards).Select(row => KeyValuePair.Create(row.Id, row)), service);

    protected override void Postprocess(IReadOnlyList<ExpeditionRewardData> loaded)
    {
        var distinct = new Dictionary<int, List<ExpeditionRewardData>>();
        foreach (var group in loaded.GroupBy(reward => reward.Id))
        {
            List<ExpeditionRewardData> rewards = [.. group.OrderBy(reward => reward.RewardNum)];
            _dict[group.Key] = rewards;
            distinct[group.Key] = [.. rewards.DistinctBy(reward => (reward.RewardType, reward.RewardId))];
        }

        _dicSameRewardOnlyOne = distinct;
    }
}
