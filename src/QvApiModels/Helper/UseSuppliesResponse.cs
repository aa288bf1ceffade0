/*
 * Splits a use into the amounts taken per slot, the amounts left per slot and the consumed items.
 */
using QvApiModels.Common;

namespace QvApiModels.Helper;

/// <summary>The answer to POST /helper/supplies.</summary>
public sealed class UseSuppliesResponse
{
    public List<ConsumeResult>? Changes { get; set; }
    public List<RemainResult>? RemainResults { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
