namespace QvApiModels.Helper;

/// <summary>A helper that a player owns.</summary>
public sealed class Helper
{
    public int HelperId { get; set; }

    /// <summary>By boost slot. When it is null, the client counts the items in the inventory.</summary>
    public List<int>? SupplyCounts { get; set; }
}
