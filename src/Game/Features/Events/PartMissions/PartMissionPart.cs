using QvMetaTable.Tables;
using MissionData = Game.Ui.Rows.Events.EventPartMissionListItem.EventListItemData;

namespace Game.Features.Events.PartMissions;

/// <summary>A part of an event: what is to be done, and a reward for all of it. The last part has only that reward, for all parts.</summary>
public sealed class PartMissionPart
{
    public PartMissionPart(IReadOnlyList<EventPartMissionData> rows, Func<EventPartMissionData, int, MissionData> read)
    {
        (PartGroupNum, Whole) = (rows[0].PartGroupNum, rows[^1]);
        foreach (var row in rows)
        {
            var mission = read(row, Missions.Count);
            IsLock = mission.IsLock;
            if (row.QuestObject != QvMetaTable.Defines.QuestObject.PartGroupQuest)
            {
                Missions.Add(mission);
                continue;
            }
            (Whole, IsPartClear) = (row, mission.IsPossibleReward);
            if (row.RewardId > 0) Reward = mission;
        }
        HasBadge = HasReward;
    }

    public int PartGroupNum { get; }

    /// <summary>The row that stands for the whole part: its name, and what its reward is called.</summary>
    public EventPartMissionData Whole { get; }

    public List<MissionData> Missions { get; } = [];

    /// <summary>What there is for the whole part. Some parts have nothing of their own.</summary>
    public MissionData? Reward { get; }

    /// <summary>Everything was done. The reward may still wait.</summary>
    public bool IsPartClear { get; }

    /// <summary>The part before comes first.</summary>
    public bool IsLock { get; }

    public bool HasBadge { get; internal set; }

    /// <summary>Whether something of it can be taken now.</summary>
    internal bool HasReward => Reward is { CanReceive: true } || Missions.Exists(static mission => mission.CanReceive);
}
