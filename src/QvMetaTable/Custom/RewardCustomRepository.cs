using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace QvMetaTable.Custom;

/// <summary>The rewards as pages show them. An unknown reward has no entries.</summary>
public sealed class RewardCustomRepository(RewardRepository repository)
{
    private readonly Dictionary<int, RewardCustomData> _customDatas = repository.GetValues().ToDictionary(row => row.Id, row => new RewardCustomData(row));

    public RewardCustomData? Get(int id) => _customDatas.GetValueOrDefault(id);

    public List<(int Id, int Amount)> GetCurrencies(int rewardId) => Of(rewardId, RewardType.Currency);

    public List<(int Id, int Amount)> GetItems(int rewardId) => Of(rewardId, RewardType.Item);

    public List<(int Id, int Amount)> GetUnits(int rewardId) => Of(rewardId, RewardType.Hero);

    public List<(int Id, int Amount)> GetCostumes(int rewardId) => Of(rewardId, RewardType.HeroCostume);

    public List<(int Id, int Amount)> GetUserExps(int rewardId) => Of(rewardId, RewardType.UserExp);

    public List<(int Id, int Amount)> GetHelpers(int rewardId) => Of(rewardId, RewardType.Helper);

    /// <summary>The entry that stands for the whole reward; the first when the table names none. (0, 0) when there are no entries.</summary>
    public (int Id, int Amount) GetMainRewardItem(int rewardId)
    {
        if (Get(rewardId) is not { Rewards: [var first, ..] } reward)
            return (0, 0);
        RewardBundleData main = reward.MainReward ?? first;
        return (main.Id, main.Amount);
    }

    /// <summary>The entry that the table names to stand for the whole reward, 0 when it names none.</summary>
    public int GetMainRewardItemId(int rewardId) => Get(rewardId)?.MainReward is { } main ? main.Id : 0;

    public bool IsCurrencyMainReward(int rewardId) => MainType(rewardId) is RewardType.Currency or RewardType.UserExp;

    public bool IsUnitMainReward(int rewardId) => MainType(rewardId) == RewardType.Hero;

    public bool IsHeroCostumeMainReward(int rewardId) => MainType(rewardId) == RewardType.HeroCostume;

    public bool IsItemMainReward(int rewardId) => MainType(rewardId) == RewardType.Item;

    public bool IsHelperMainReward(int rewardId) => MainType(rewardId) == RewardType.Helper;

    private RewardType? MainType(int rewardId) => Get(rewardId)?.MainReward?.RewardType;

    private List<(int Id, int Amount)> Of(int rewardId, RewardType type) =>
        Get(rewardId) is { } reward ? [.. reward.Rewards.Where(entry => entry.RewardType == type).Select(entry => (entry.Id, entry.Amount))] : [];
}
