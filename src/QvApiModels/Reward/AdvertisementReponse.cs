namespace QvApiModels.Reward;

/// <summary>A player's advertisements, as services tell it to each other.</summary>
public sealed class AdvertisementReponse
{
    public long UserId { get; set; }

    /// <summary>How many are left.</summary>
    public int RemainCount { get; set; }

    public long ResetTime { get; set; }
    public int RewardId { get; set; }
}
