using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/quest/reward.</summary>
public sealed class AdventScoutingQuestRewardResponse
{
    public int AdventLobbyId { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }
    public ScoutingQuest? NextScoutingQuest { get; set; }
    public List<ScoutingQuest>? ClearScoutingQuests { get; set; }
}
