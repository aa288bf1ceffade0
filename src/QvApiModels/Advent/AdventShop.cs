namespace QvApiModels.Advent;

/// <summary>The shop of one advent.</summary>
public sealed class AdventShop
{
    public int AdventLobbyId { get; set; }
    public long EndAt { get; set; }

    /// <summary>Pairs of product and times bought.</summary>
    public List<KeyValuePair<int, int>>? Count { get; set; } = [];
}
