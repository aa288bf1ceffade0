namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class GetAdventScoutingQuestRequest
{
    public long UserId { get; set; }
    public List<LobbySeasonPair>? LobbySeasonPairs { get; set; }
}
