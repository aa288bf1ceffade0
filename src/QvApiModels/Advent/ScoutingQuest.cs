namespace QvApiModels.Advent;

/// <summary>A day's quest before the season opens.</summary>
public sealed class ScoutingQuest
{
    public int QuestId { get; set; }
    public int QuestScore { get; set; }
    public int QuestObjectValue { get; set; }
    public bool QuestRewarded { get; set; }
    public long QuestAvailableAt { get; set; }
}
