namespace QvApiModels.Advent;

public sealed class ScoutingQuest
{
    public int QuestId { get; set; }
    public int QuestScore { get; set; }
    public int QuestObjectValue { get; set; }
    public bool QuestRewarded { get; set; }
    public long QuestAvailableAt { get; set; }
}
