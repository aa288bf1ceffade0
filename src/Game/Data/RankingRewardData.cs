using QvMetaTable.Defines;

namespace Game.Data;

/// <summary>A feat that counts for everybody once somebody has done it, and who that was.</summary>
public sealed class RankingRewardData
{
    public RankingCategory Category { get; init; }

    public int TableId { get; init; }

    /// <summary>By this the server knows the reward: a stage, a score, or the id in the table.</summary>
    public int RewardCheckId { get; init; }

    public int ThumbNailId { get; init; }

    public int FrameId { get; init; }

    /// <summary>Null while nobody has done it.</summary>
    public string? UserName { get; init; }

    public int RankingObjectId { get; init; }

    public int RankingObjectValue { get; init; }

    /// <summary>The player has the reward.</summary>
    public bool HasRecieved { get; set; }

    /// <summary>Nobody has done it yet.</summary>
    public bool IsChallenging { get; init; }

    public bool Cleard => !IsChallenging;
}
