using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The rewards for being first.</summary>
public sealed class RankingFirstAchievedRepository : QvDictRepository<RankingFirstAchievedData, int>
{
    /// <summary>The rewards for clearing a campaign stage first, by the stage. Of several rows for one goal the first counts, here and below.</summary>
    public IReadOnlyDictionary<long, RankingFirstAchievedData> FirstClearCampaignDic { get; private set; } = new Dictionary<long, RankingFirstAchievedData>();

    /// <summary>The rewards for reaching a growth score first, by the score.</summary>
    public IReadOnlyDictionary<int, RankingFirstAchievedData> FirstGrowthDic { get; private set; } = new Dictionary<int, RankingFirstAchievedData>();

    /// <summary>The rewards for winning in the league first, by their ids.</summary>
    public IReadOnlyDictionary<int, RankingFirstAchievedData> FirstWinLeagueDic { get; private set; } = new Dictionary<int, RankingFirstAchievedData>();

    /// <summary>The same rewards by the number of wins.</summary>
    public IReadOnlyDictionary<int, RankingFirstAchievedData> FirstWinLeague4CountDic { get; private set; } = new Dictionary<int, RankingFirstAchievedData>();

    public override string TableFileName => "ranking_first_achieved_data";

    protected override int KeySelector(RankingFirstAchievedData row) => row.Id;

    public List<long> FirstClearCampaignList => [.. FirstClearCampaignDic.Keys];

    public bool FirstClearCampaignExist(int stageId) => FirstClearCampaignDic.ContainsKey(stageId);

    public RankingFirstAchievedData? GetCampaignStageClear(int stageId) => FirstClearCampaignDic.GetValueOrDefault(stageId);

    protected override void Postprocess(IReadOnlyList<RankingFirstAchievedData> loaded)
    {
        base.Postprocess(loaded);
        FirstClearCampaignDic = ByGoal(loaded, RankingObjectType.CampaignStageClear, row => (long)row.RankingObjectId);
        FirstGrowthDic = ByGoal(loaded, RankingObjectType.HeroGrowthPoint, row => row.RankingObjectValue);
        FirstWinLeagueDic = ByGoal(loaded, RankingObjectType.LeagueWarWin, row => row.Id);
        FirstWinLeague4CountDic = ByGoal(loaded, RankingObjectType.LeagueWarWin, row => row.RankingObjectValue);
    }

    private static Dictionary<K, RankingFirstAchievedData> ByGoal<K>(
        IReadOnlyList<RankingFirstAchievedData> loaded, RankingObjectType type, Func<RankingFirstAchievedData, K> selectGoal) where K : notnull =>
        loaded.Where(row => row.RankingObjectType == type).DistinctBy(selectGoal).ToDictionary(selectGoal);
}
