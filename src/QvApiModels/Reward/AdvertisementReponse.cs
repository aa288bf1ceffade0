namespace QvApiModels.Reward;

public sealed class AdvertisementReponse
{
    public long UserId { get; set; }
    public int RemainCount { get; set; }
    public long ResetTime { get; set; }
    public int RewardId { get; set; }
}
