using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The scouting quests of the advent seasons.</summary>
public sealed class AdventScoutingQuestRepository : QvDictRepository<AdventScoutingQuestData, int>
{
    public override string TableFileName => "advent_scouting_quest_data";

    protected override int KeySelector(AdventScoutingQuestData row) => row.Id;

    /// <summary>The quests of a season, day by day.</summary>
    public List<AdventScoutingQuestData> GetGroupDatas(int groupNum) =>
        [.. GetValues().Where(quest => quest.GroupNum == groupNum).OrderBy(quest => quest.DayOrder)];
}
