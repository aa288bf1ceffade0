using QvApiModels.Common;

namespace QvApiModels.Postbox.Private;

public sealed class PostboxItem
{
    public long PostId { get; set; }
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
