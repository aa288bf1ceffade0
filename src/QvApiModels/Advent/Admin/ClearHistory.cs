namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdventScoutingQuest"/>.</summary>
public sealed class ClearHistory
{
    public int QuestId { get; set; }
    public long ClearAt { get; set; }
}
