using QvApiModels.Common;

namespace QvApiModels.Guild.War;

/// <summary>A war's reward alone. No endpoint answers with it.</summary>
public sealed class WarResultRewardConfirmResponse
{
    public List<RewardItem>? Acquires { get; set; }
}
