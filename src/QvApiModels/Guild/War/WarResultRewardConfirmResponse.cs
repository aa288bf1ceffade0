using QvApiModels.Common;

namespace QvApiModels.Guild.War;

public sealed class WarResultRewardConfirmResponse
{
    public List<RewardItem>? Acquires { get; set; }
}
