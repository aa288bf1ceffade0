using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>The steps of the season passes by the points that they need.</summary>
public sealed class QuestPointRewardCustomRepository(QuestPointRewardRepository repository)
{
    /// <summary>The steps of a season, then what can be earned again and again. Null for an unknown season, as below.</summary>
    public List<QuestPointRewardData>? GetSesaonPassQuestPointRewards(int id) =>
        repository.GetSeasonRewards(id) is { } rewards ? [.. rewards.OrderBy(reward => reward.QuestRewardType).ThenBy(reward => reward.QuestPoint)] : null;

    public List<QuestPointRewardData>? GetSeasonPassQuestPointRewardsByRewardType(int id, QuestRewardType rewardType) =>
        GetSesaonPassQuestPointRewards(id)?.FindAll(reward => reward.QuestRewardType == rewardType);
}
