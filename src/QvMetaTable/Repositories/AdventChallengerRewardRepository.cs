using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the top ranks of the advent seasons earn.</summary>
public sealed class AdventChallengerRewardRepository : QvDictRepository<AdventChallengerRewardData, int>
{
    public override string TableFileName => "advent_challenger_reward_data";

    protected override int KeySelector(AdventChallengerRewardData row) => row.Id;

    /// <summary>The bands of a season, in the order of their ids.</summary>
    public List<AdventChallengerRewardData> GetDatas(int groupNum) =>
        [.. GetValues().Where(band => band.GroupNum == groupNum).OrderBy(band => band.Id)];

    /// <summary>The band that holds a rank, or null.</summary>
    public AdventChallengerRewardData? GetData(int groupNum, long rank) =>
        rank > 0 ? GetDatas(groupNum).Find(band => band.MinRankingConstant < rank && rank <= band.MaxRankingConstant) : null;
}
