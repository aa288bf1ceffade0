/*
 * Describes a mail to be sent: its origin and reason, sender, text, rewards and expiry.
 */
using QvApiModels.Inventory.Private;

namespace QvApiModels.Postbox.Private;

/// <summary>Travels in <see cref="AddRequest"/> and <see cref="AddsRequest"/>.</summary>
public sealed class PostMessage
{
    public PostOriginType OriginType { get; set; }
    public PostOriginReasonType OriginReasonType { get; set; }
    public string? Sender { get; set; }
    public MessageSchema? Message { get; set; }
    public TransactionItem[]? Rewards { get; set; }
    public DateTime ExpiresAt { get; set; }

    /// <summary>
    /// Rewards are appended by hand as ids only: ids 3 and 8 end the text with "Rewards:3, 8". A
    /// null array counts as empty, so nothing follows the colon. ExpiresAt is not included.
    /// </summary>
    public override string ToString() =>
        TextForm.WithBlanks(this, nameof(OriginType), nameof(OriginReasonType), nameof(Sender), nameof(Message))
        + $" Rewards:{string.Join(", ", (Rewards ?? []).Select(reward => reward.Id))}";
}
