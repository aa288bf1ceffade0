using QvApiModels.Common;

namespace QvApiModels.Postbox.Private;

/// <summary>A mail in the inbox.</summary>
public sealed class PostboxItem
{
    public long PostId { get; set; }

    /// <summary>Plain text, or JSON with the keys "templateId" and "message".</summary>
    public string? Message { get; set; }

    public string? Sender { get; set; }
    public bool AlreadyRead { get; set; }
    public bool AlreadyReceived { get; set; }
    public bool IsCollectible { get; set; }
    public List<RewardItem>? Rewards { get; set; }
    public DateTime ExpiresAt { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
}
