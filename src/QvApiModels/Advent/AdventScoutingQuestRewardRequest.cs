namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/quest/reward.</summary>
public sealed class AdventScoutingQuestRewardRequest : ITransactional
{
    public int AdventLobbyId { get; set; }
    public int QuestId { get; set; }
    public string? TransactionId { get; set; }
}
