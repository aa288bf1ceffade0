namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="GetAdventScoutingQuestRequest"/>.</summary>
public sealed class LobbySeasonPair
{
    public int AdventLobbyId { get; set; }
    public long Season { get; set; }
}
