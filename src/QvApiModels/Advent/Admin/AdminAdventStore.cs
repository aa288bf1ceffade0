namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdminAdventStoreReponse"/>.</summary>
public sealed class AdminAdventStore
{
    public long UserId { get; set; }
    public string? RangeKey { get; set; }
    public AdminAdventStoreType StoreType { get; set; }
    public int Id { get; set; }
    public int Count { get; set; }
}
