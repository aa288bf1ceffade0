/*
 * Returns the nickname with the transaction id and the items consumed, a list that may be null.
 */
using QvApiModels.Common;

namespace QvApiModels.Member;

/// <summary>The answer to POST /member/nickname.</summary>
public sealed class NicknameModifyResponse
{
    public string? Nickname { get; set; }
    public string? TransactionId { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
