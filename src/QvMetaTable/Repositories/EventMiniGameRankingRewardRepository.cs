using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Repositories;

/// <summary>What the mini-game ranks earn.</summary>
public sealed class EventMiniGameRankingRewardRepository : QvDictRepository<EventMiniGameRankingRewardData, int>
{
    /// <summary>The ranks that have bands of their own. The players behind them are rewarded by percentile.</summary>
    private const int RankerCount = 100;

    private readonly RowGroups<EventMiniGameRankingRewardData, int> _groups = new(band => band.GroupNum);

    public override string TableFileName => "event_mini_game_ranking_reward_data";

    protected override int KeySelector(EventMiniGameRankingRewardData row) => row.Id;

    /// <summary>The bands of an event, in the order of their ids.</summary>
    public List<EventMiniGameRankingRewardData> GetDatas(int groupNum) => [.. _groups.Get(groupNum) ?? []];

    /// <summary>The band of a rank among all ranked players, or null when none holds it.</summary>
    public EventMiniGameRankingRewardData? GetData(int groupNum, long order, long total)
    {
        bool isRanker = order <= RankerCount;
        ValueConfigType type = isRanker ? ValueConfigType.Constant : ValueConfigType.Percentage;
        long? value = isRanker ? order : RankPercentile.Of(order, total, RankerCount);
        return _groups.Get(groupNum)?.FirstOrDefault(
            band => band.ValueConfigType == type && band.MinRankingValue < value && value <= band.MaxRankingValue);
    }

    protected override void Postprocess(IReadOnlyList<EventMiniGameRankingRewardData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(Rows.OrderBy(band => band.Id));
    }
}
