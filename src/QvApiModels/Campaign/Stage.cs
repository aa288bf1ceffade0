namespace QvApiModels.Campaign;

/// <summary>How far the player has come.</summary>
public sealed class Stage
{
    /// <summary>The last stage cleared, or 0.</summary>
    public int StageId { get; set; }

    public string? StageNum { get; set; }

    /// <summary>Has no row in the table once the campaign is finished.</summary>
    public int NextStageId { get; set; }
}
