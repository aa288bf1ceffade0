using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the rounds of the top honor tournament pay.</summary>
public abstract class TournamentRewardRepository<T> : QvDictRepository<T, int> where T : TournamentRewardData, new()
{
    /// <summary>The rewards of a season, in the order of their ids.</summary>
    public List<T> GetGroupDatas(int groupId) => [.. GetValues().Where(reward => reward.GroupId == groupId).OrderBy(reward => reward.Id)];

    public T? GetData(int groupId, int round) => GetValues().FirstOrDefault(reward => reward.GroupId == groupId && reward.Round == round);

    protected override int KeySelector(T row) => row.Id;
}
