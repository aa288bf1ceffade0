namespace QvApiModels.Advent.Admin;

/// <summary>The advent service's answer to an administration tool.</summary>
public sealed class AdventScoutingQuestResponse
{
    public List<AdventScoutingQuest>? AdventScoutingQuests { get; set; }
}
