namespace LocalServer.Campaign;

/// <summary>How far a player has come in the campaign.</summary>
internal sealed class CampaignState
{
    /// <summary>0 before the first win. Stage ids rise along the way.</summary>
    public int ClearedStageId { get; set; }

    public long ClearedAt { get; set; }
}
