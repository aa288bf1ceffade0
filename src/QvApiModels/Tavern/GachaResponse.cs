using QvApiModels.Common;

namespace QvApiModels.Tavern;

/// <summary>The answer to POST /tavern/gacha/hero and POST /tavern/gacha/helper.</summary>
public sealed class GachaResponse
{
    public List<RewardItem>? Acquires { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
