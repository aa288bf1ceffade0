using Game.Shell;
using QvApiModels.Event;
using QvMetaTable.Tables;
using MissionData = Game.Ui.Rows.Events.EventPartMissionListItem.EventListItemData;

namespace Game.Features.Events.PartMissions;

/// <summary>How far the player is in an event that comes in parts, and where its page opens: at what can be taken, or at what is to be done.</summary>
public sealed class PartMissionProgress
{
    private readonly List<EventMission> _known;

    /// <param name="groupNum">The event's group.</param>
    /// <param name="missions">What the server knows of the player. Null before it has told anything.</param>
    public PartMissionProgress(int groupNum, List<EventMission>? missions)
    {
        _known = missions ?? [];
        var rows = GameService.Instance.MetaTableManager.EventPartMissionRepository.GetGroupDatas(groupNum) ?? [];
        Parts = [.. rows.OrderBy(static part => part.Key).Select(part => new PartMissionPart(part.Value, Read))];
        (CurTabIndex, CurRewardIndex) = FindCurrent();
    }

    /// <summary>All of them, with the last one, which is the reward for all others.</summary>
    public IReadOnlyList<PartMissionPart> Parts { get; }

    /// <summary>The end of the event, or null for an event without parts.</summary>
    public PartMissionPart? AllClear => Parts.Count > 0 ? Parts[^1] : null;

    /// <summary>Those in which there is something to do.</summary>
    public int PartGroupCount => Parts.Count(static part => part.Missions.Count > 0);

    /// <summary>How many of them are done.</summary>
    public int ClearCount => Math.Min(PartGroupCount, Parts.Count(static part => part.IsPartClear));

    /// <summary>The part to show first, from 0.</summary>
    public int CurTabIndex { get; }

    /// <summary>The mission of that part to show first.</summary>
    public int CurRewardIndex { get; }

    /// <summary>The first part of which something was not taken yet, from 0. After all of them it is the last one.</summary>
    public int UnfinishedTabIndex => IndexOf(static part => part.Missions.Exists(static mission => !mission.IsComplete)) is >= 0 and var index ? index : CurTabIndex;

    /// <summary>After a reward was taken: only the part that it came from may lose or get its mark. Others keep theirs until the page is opened again.</summary>
    public PartMissionProgress KeepBadges(PartMissionProgress before, int takenTabIndex)
    {
        for (int i = 0; i < Parts.Count; i++)
            if (i != takenTabIndex && i < before.Parts.Count) Parts[i].HasBadge = before.Parts[i].HasBadge;
        return this;
    }

    private MissionData Read(EventPartMissionData row, int index) =>
        new(index, row, _known.Find(mission => mission.MetaId == row.Id), !IsOpen(row.BeforePartGroupNum));

    /// <summary>A part opens once the one before is done, even if its reward still waits.</summary>
    private bool IsOpen(int beforePart) => beforePart < 1
        || _known.Find(mission => mission.PartGroupNum == beforePart && mission.GroupQuest == true) is { } whole && whole.QuestScore >= whole.QuestGoal;

    private (int Tab, int Reward) FindCurrent()
    {
        if (IndexOf(static part => part.Missions.Count > 0 && part.HasReward) is >= 0 and var waiting)
            return (waiting, Math.Max(0, Parts[waiting].Missions.FindIndex(static mission => mission.CanReceive)));
        if (IndexOf(static part => part.Missions.Count == 0 && part.Reward is { IsLock: false, IsPossibleReward: true }) is >= 0 and var end) return (end, 0);
        int next = IndexOf(static part => part.Missions.Exists(IsToDo));
        return next >= 0 ? (next, Parts[next].Missions.FindIndex(IsToDo)) : (0, 0);
    }

    private static bool IsToDo(MissionData mission) => mission is { IsLock: false, IsComplete: false };

    private int IndexOf(Predicate<PartMissionPart> match)
    {
        for (int i = 0; i < Parts.Count; i++)
            if (match(Parts[i])) return i;
        return -1;
    }
}
