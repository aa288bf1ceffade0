namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdventScoutingQuestResponse"/>.</summary>
public sealed class AdventScoutingQuest
{
    public string? HashKey { get; set; }
    public int QuestId { get; set; }
    public int GroupNum { get; set; }
    public int DayOrder { get; set; }
    public string? QuestObject { get; set; }
    public int QuestObjectValue { get; set; }
    public int Progress { get; set; }
    public bool Final { get; set; }
    public long ClearAt { get; set; }
    public List<ClearHistory>? ClearHistories { get; set; } = [];
}
