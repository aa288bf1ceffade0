/*
 * Has room for a field and a boss raid; nothing here enforces that only one is set.
 */
using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/operation/select.</summary>
public sealed class SelectOperationResponse
{
    public AdventField? Field { get; set; }
    public AdventBossRaid? BossRaid { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
