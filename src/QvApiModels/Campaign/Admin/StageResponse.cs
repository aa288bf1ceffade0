namespace QvApiModels.Campaign.Admin;

/// <summary>The campaign service's answer to an administration tool.</summary>
public sealed class StageResponse
{
    public Stage? CurrentClearedStage { get; set; }
    public long CreatedAt { get; set; }
    public long UpdatedAt { get; set; }
}
