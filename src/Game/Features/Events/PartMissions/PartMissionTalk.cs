using Game.Shell;
using QvApiModels.Event;
using QvMetaTable.Defines;
using LineData = Game.Ui.Rows.Events.EventPartMissionTalkListItem.EventListItemData;

namespace Game.Features.Events.PartMissions;

/// <summary>A conversation in which each line asks for something. The next part is said once the last one is done and its reward taken.</summary>
public sealed class PartMissionTalk
{
    private readonly List<EventMission> _known;

    /// <param name="groupNum">The event's group.</param>
    /// <param name="missions">What the server knows of the player. Null before it has told anything.</param>
    public PartMissionTalk(int groupNum, List<EventMission>? missions)
    {
        _known = missions ?? [];
        bool isSilent = false;
        var parts = GameService.Instance.MetaTableManager.EventPartMissionRepository.GetGroupDatas(groupNum) ?? [];
        foreach (var row in parts.OrderBy(static part => part.Key).SelectMany(static part => part.Value))
        {
            var line = new LineData(Lines.Count, row, _known.Find(mission => mission.MetaId == row.Id));
            if (row.QuestObject == QuestObject.PartGroupQuest)
            {
                AllClear = line;
                if (!isSilent && line.IsPossibleReward) ClearCount++;
                continue;
            }
            isSilent |= Lines.Count > 0 && !IsSaid(row.BeforePartGroupNum);
            if (!isSilent) Lines.Add(line);
        }
    }

    /// <summary>What was said so far.</summary>
    public List<LineData> Lines { get; } = [];

    /// <summary>What the whole conversation leads to. Null for an event without an end.</summary>
    public LineData? AllClear { get; }

    /// <summary>How many parts are done.</summary>
    public int ClearCount { get; }

    /// <summary>The line to show first: one that still asks for something, else one with a reward.</summary>
    public int CurRewardIndex
    {
        get
        {
            int asking = Lines.FindIndex(static line => line is { IsPossibleReward: false, IsComplete: false });
            return asking >= 0 ? asking : Math.Max(0, Lines.FindIndex(static line => !line.IsComplete));
        }
    }

    /// <summary>Whether a part was done and its last reward taken. The server names the goal of a part after what belongs to it.</summary>
    private bool IsSaid(int part)
    {
        bool isTaken = false;
        foreach (var mission in _known)
        {
            if (mission.PartGroupNum != part) continue;
            if (mission.GroupQuest == true) return isTaken && mission.QuestScore >= mission.QuestGoal;
            isTaken = mission.Rewarded;
        }
        return false;
    }
}
