namespace LocalServer.Campaign;

/// <summary>How far a player has come in the campaign.</summary>
internal sealed class CampaignState
{
    /// <summary>0 before the first win. Stage ids rise along the way.</summary>
    public int ClearedStageId { get; set; }

    public long ClearedAt { get; set; }

    /// <summary>The stages whose reward for the world's first win the player has fetched.</summary>
    public List<int> FirstClearsRewarded { get; set; } = [];
}
