using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The steps of the season pass.</summary>
public sealed class QuestPointRewardRepository : QvDictRepository<QuestPointRewardData, int>
{
    public override string TableFileName => "quest_point_reward_data";

    protected override int KeySelector(QuestPointRewardData row) => row.Id;
}
