using QvApiModels.Common;

namespace QvApiModels.Achievement;

/// <summary>One step of a lasting goal with the player's progress.</summary>
public sealed class Achievement
{
    public int Id { get; set; }
    public int MetaId { get; set; }
    public string? Object { get; set; }

    /// <summary>The goal.</summary>
    public long ObjectValue { get; set; }

    public int ObjectId { get; set; }
    public int GroupId { get; set; }
    public int Step { get; set; }
    public int RewardId { get; set; }
    public List<RewardItem>? Rewards { get; set; }

    /// <summary>The progress so far.</summary>
    public int AccCount { get; set; }

    public bool Achieved { get; set; }
    public bool Rewarded { get; set; }
}
