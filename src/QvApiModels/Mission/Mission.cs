/*
 * Joins a mission's definition, time window and rewards with one player's progress. Both the
 * mission lists and the answers to reward claims use this shape, so changing a property affects
 * all of them.
 */
using QvApiModels.Common;
using QvApiModels.Mission.Enums;

namespace QvApiModels.Mission;

/// <summary>A goal of the season pass with the player's progress.</summary>
public sealed class Mission
{
    public long Id { get; set; }
    public int MetaId { get; set; }
    public int BeforeMissionId { get; set; }
    public string? Object { get; set; }
    public int ObjectId { get; set; }

    /// <summary>The goal.</summary>
    public int ObjectValue { get; set; }

    public string? Service { get; set; }
    /// <summary>
    /// Reads as QUEST, value 0, when nothing sets it.
    /// </summary>
    public MissionType Type { get; set; }
    public long CurrentTime { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    public long RewardId { get; set; }
    public List<RewardItem>? Rewards { get; set; }
    public int SeasonPoint { get; set; }

    /// <summary>The progress so far.</summary>
    public int AccCount { get; set; }

    /// <summary>
    /// Kept apart from the progress: AccCount 5 with ObjectValue 5 and false here means the goal is
    /// met but the reward not yet taken.
    /// </summary>
    public bool HasRewarded { get; set; }
}
