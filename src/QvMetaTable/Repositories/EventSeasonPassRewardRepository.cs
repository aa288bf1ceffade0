using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The levels of event season passes.</summary>
public sealed class EventSeasonPassRewardRepository : QvDictRepository<EventSeasonPassRewardData, int>
{
    private readonly RowGroups<EventSeasonPassRewardData, int> _groups = new(level => level.GroupNum);

    public override string TableFileName => "event_seasonpass_reward_data";

    protected override int KeySelector(EventSeasonPassRewardData row) => row.Id;

    /// <summary>The levels of a pass, from the lowest. Null for an unknown pass, as in the two lookups of one level below.</summary>
    public List<EventSeasonPassRewardData>? GetGroupDatas(int groupNum) => _groups.Get(groupNum) is { } levels ? [.. levels] : null;

    public int GetGroupDataCount(int groupNum) => _groups.Count(groupNum);

    public EventSeasonPassRewardData? GetCurrentStepData(int groupNum, int step) =>
        _groups.Get(groupNum)?.FirstOrDefault(level => level.PointLv == step);

    /// <summary>The level on which a player with so many points works. After the last goal it is the last level.</summary>
    public EventSeasonPassRewardData? GetCurrentStep(int groupNum, int point) =>
        _groups.Get(groupNum)?.FirstOrDefault(level => level.LvUpGoalPoint >= point) ?? GetLast(groupNum);

    /// <summary>The number of the last level, 0 for an unknown pass.</summary>
    public int GetLastStep(int groupNum) => GetLast(groupNum) is { } last ? last.PointLv : 0;

    /// <summary>The points that complete the last level, 0 for an unknown pass.</summary>
    public int GetLastGoalPoint(int groupNum) => GetLast(groupNum) is { } last ? last.LvUpGoalPoint : 0;

    protected override void Postprocess(IReadOnlyList<EventSeasonPassRewardData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(Rows.OrderBy(level => level.PointLv));
    }

    private EventSeasonPassRewardData? GetLast(int groupNum) => _groups.Get(groupNum) is [.., var last] ? last : null;
}
