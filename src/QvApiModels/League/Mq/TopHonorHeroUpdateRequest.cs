/*
 * Tells of a change to one slot of a user, with its reason. The text form names four properties,
 * so region and ForceReset are not asked for there.
 */
using QvApiModels.Logs.Mq.Hero;

namespace QvApiModels.League.Mq;

/// <summary>A queued message for the league service.</summary>
public sealed class TopHonorHeroUpdateRequest
{
    public long UserId { get; set; }
    public int region { get; set; }
    public HeroInfoChangeReason Reason { get; set; }
    public long SlotId { get; set; }
    public bool ForceReset { get; set; }
    public long PublishedAt { get; set; }

    public override string ToString() => TextForm.WithCommas(this, nameof(UserId), nameof(Reason), nameof(SlotId), nameof(PublishedAt));
}
