namespace Game.Data;

/// <summary>When the player may be asked for a review.</summary>
public sealed partial class TriggerReviewDataManager
{
}
