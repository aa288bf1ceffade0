using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A reward with its entries as a list. Entries without an id are left out, and those behind them move up.</summary>
public sealed class RewardCustomData
{
    public RewardCustomData(RewardData data)
    {
        Data = data;
        Rewards = [.. data.GetEntries().Where(entry => entry.Id != 0).Select(entry => new RewardBundleData(entry.Type, entry.Id, entry.Count))];
        foreach (RewardBundleData reward in Rewards)
        {
            if (!Enum.IsDefined(reward.RewardType))
                throw new InvalidDataException($"reward_data {data.Id}: Undefined RewardType = {reward.RewardType}");
        }
    }

    public RewardData Data { get; }
    public IReadOnlyList<RewardBundleData> Rewards { get; }

    public List<RewardBundleData> Currencies => Of(RewardType.Currency);
    public List<RewardBundleData> Items => Of(RewardType.Item);
    public List<RewardBundleData> Heroes => Of(RewardType.Hero);
    public List<RewardBundleData> HeroCostumes => Of(RewardType.HeroCostume);
    public List<RewardBundleData> UserExps => Of(RewardType.UserExp);
    public List<RewardBundleData> Helpers => Of(RewardType.Helper);

    /// <summary>The entry that stands for the whole reward, where the table names one that exists.</summary>
    public RewardBundleData? MainReward => Data.MainReward >= 1 && Data.MainReward <= Rewards.Count ? Rewards[Data.MainReward - 1] : null;

    private List<RewardBundleData> Of(RewardType type) => [.. Rewards.Where(reward => reward.RewardType == type)];
}
