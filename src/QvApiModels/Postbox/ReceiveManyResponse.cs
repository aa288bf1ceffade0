/*
 * Reports a bulk claim, listing the mails read and the mails received separately, with the items
 * consumed and acquired.
 */
using QvApiModels.Common;

namespace QvApiModels.Postbox;

/// <summary>The answer to POST /postbox/receive-many.</summary>
public sealed class ReceiveManyResponse
{
    public List<long>? ReadPostIds { get; set; }
    public List<long>? ReceivedPostIds { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
