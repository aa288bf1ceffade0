/*
 * Ties a user to a reward through two ids.
 */
namespace QvApiModels.Guild.War;

/// <summary>What one member earned in a war.</summary>
public sealed class WarResultReward
{
    public long UserId { get; set; }
    public int RewardMetaId { get; set; }
    public int RewardId { get; set; }

    /// <summary>
    /// Both reward ids are int, so swapped arguments still compile; the meta id comes first.
    /// </summary>
    public static WarResultReward Create(long userId, int rewardMetaId, int rewardId) =>
        new() { UserId = userId, RewardMetaId = rewardMetaId, RewardId = rewardId };

    public override string ToString() => TextForm.WithCommas(this);
}
