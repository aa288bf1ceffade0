namespace QvApiModels.Expedition;

public sealed class ExpeditionSummary
{
    public int CompletedCount { get; set; }
    public int RequestRefreshedCount { get; set; }
}
