namespace QvApiModels.Expedition;

/// <summary>The answer to GET /expedition/lobby.</summary>
public sealed class ExpeditionLobbyResponse
{
    public ExpeditionSummary? ExpeditionSummary { get; set; }
}
