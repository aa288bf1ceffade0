namespace QvApiModels.Expedition;

/// <summary>What the lobby needs for the expeditions' badge.</summary>
public sealed class ExpeditionSummary
{
    public int CompletedCount { get; set; }
    public int RequestRefreshedCount { get; set; }
}
