using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The steps of the season pass.</summary>
public sealed class QuestPointRewardRepository : QvDictRepository<QuestPointRewardData, int>
{
    private readonly RowGroups<QuestPointRewardData, int> _seasonRewards = new(reward => reward.SeasonPassId);

    public override string TableFileName => "quest_point_reward_data";

    protected override int KeySelector(QuestPointRewardData row) => row.Id;

    /// <summary>The steps of a season, then what can be earned again and again. Null for an unknown season.</summary>
    public IReadOnlyList<QuestPointRewardData>? GetSeasonRewards(int season) => _seasonRewards.Get(season);

    protected override void Postprocess(IReadOnlyList<QuestPointRewardData> loaded)
    {
        base.Postprocess(loaded);
        _seasonRewards.Refill(loaded.OrderBy(reward => reward.QuestRewardType).ThenBy(reward => reward.QuestPointStep));
    }
}
