namespace QvApiModels.Advent;

public sealed class AdventShop
{
    public int AdventLobbyId { get; set; }
    public long EndAt { get; set; }
    public List<KeyValuePair<int, int>>? Count { get; set; } = [];
}
