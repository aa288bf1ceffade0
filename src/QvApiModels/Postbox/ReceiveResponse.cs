/*
 * Confirms one claimed mail by its id, with the items consumed and acquired, either of which may
 * be null.
 */
using QvApiModels.Common;

namespace QvApiModels.Postbox;

/// <summary>The answer to POST /postbox/receive.</summary>
public sealed class ReceiveResponse
{
    public long ReceivedPostId { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
