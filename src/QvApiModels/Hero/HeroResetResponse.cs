using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/reset/level, POST /hero/reset/skill and POST /hero/reset/equipment.</summary>
public sealed class HeroResetResponse
{
    public HeroInventoryUnit? Hero { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
