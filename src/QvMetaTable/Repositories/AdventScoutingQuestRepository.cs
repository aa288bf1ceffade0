using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The scouting quests of the advent seasons.</summary>
public sealed class AdventScoutingQuestRepository : QvDictRepository<AdventScoutingQuestData, int>
{
    public override string TableFileName => "advent_scouting_quest_data";

    /// <summary>The quests of each season, day by day.</summary>
    public IReadOnlyDictionary<int, List<AdventScoutingQuestData>> QuestByGroupId { get; private set; } = new Dictionary<int, List<AdventScoutingQuestData>>();

    /// <summary>The quests of a season, day by day.</summary>
    public List<AdventScoutingQuestData> GetGroupDatas(int groupNum) => [.. QuestByGroupId.GetValueOrDefault(groupNum, [])];

    protected override int KeySelector(AdventScoutingQuestData row) => row.Id;

    protected override void Postprocess(IReadOnlyList<AdventScoutingQuestData> loaded)
    {
        base.Postprocess(loaded);
        QuestByGroupId = Rows.GroupBy(quest => quest.GroupNum).ToDictionary(group => group.Key, group => group.OrderBy(quest => quest.DayOrder).ToList());
    }
}
