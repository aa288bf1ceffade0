namespace QvApiModels.League.TopHonor;

/// <summary>A battle of the league phase, seen from the player's side.</summary>
public sealed class TopHonorLeagueRecord
{
    /// <summary>The player was the attacker.</summary>
    public bool Attack { get; set; }

    public bool Victory { get; set; }
    public string? OpponentNickname { get; set; }
    public int OpponentPower { get; set; }
    public int OpponentThumbnailMetaId { get; set; }
    public int OpponentFrameMetaId { get; set; }
    public string? PlayerNickname { get; set; }
    public int PlayerPower { get; set; }
    public int PlayerThumbnailMetaId { get; set; }
    public int PlayerFrameMetaId { get; set; }
    public int ResultPoint { get; set; }
}
