/*
 * Holds one mail for users at large, with the ids of those left out; unlike PostboxItem it has no
 * per-player read or received state.
 */
using QvApiModels.Common;

namespace QvApiModels.Postbox.Private;

/// <summary>Travels in <see cref="GlobalListResponse"/>.</summary>
public sealed class GlobalPostboxItem
{
    public long PostId { get; set; }
    public string? Message { get; set; }
    public string? Sender { get; set; }
    public List<RewardItem>? Rewards { get; set; }
    /// <summary>
    /// A point in time, whereas ExpireTimeSpan is a duration, so the two are not interchangeable.
    /// </summary>
    public DateTime ListingExpiresAt { get; set; }
    public TimeSpan ExpireTimeSpan { get; set; }
    public bool Recall { get; set; }
    public List<long>? ExcludeUserId { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
}
