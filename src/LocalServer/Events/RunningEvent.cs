using LocalServer.Campaign;
using LocalServer.Inventory;
using LocalServer.Missions;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Events;

/// <summary>An event that runs now, with one player's progress in it.</summary>
internal sealed record RunningEvent(Player Player, EventData Row, Period Period, EventRun Run)
{
    public EventChoiceGroupData? Pick => Player.Call.Tables.EventChoiceGroupRepository.Get(Run.ChoiceId);

    /// <summary>The kind and group that are played: after a choice, those of the pick.</summary>
    public EventType Type => Pick?.EventType ?? Row.EventType;

    public int Group => Pick?.GroupNum ?? Row.GroupNum;

    public long MissionEnd => EventSchedule.MissionEndOf(Row, Period.Start) ?? Period.End;

    public List<Goal> Goals => EventRules.Of(Player.Call).Goals(Row, Run);

    public IEnumerable<PassStep> Steps => EventRules.Of(Player.Call).Steps(Row);

    /// <summary>A choice that has opened waits, too. Once it is made, the type is that of the pick.</summary>
    public bool HasReward => Goals.Exists(IsDue) || (Run.Pass is { } pass && Steps.Any(pass.IsDue))
        || (Type == EventType.ChoiceGroup && Player.Call.Tables.EventChoiceGroupRepository.GetDatasByChoiceGroup(Group)?.Any(IsOpen) == true);

    public bool IsOpen(EventChoiceGroupData pick) =>
        pick.EventUnlockType == EventUnlockType.StageClear && Player.State<CampaignState>().ClearedStageId >= pick.EventUnlockValue;

    public int ScoreOf(Goal goal)
    {
        if (EventRules.IsAttendance(Type)) return Math.Min(Run.Days, goal.Target);
        if (goal.What != QuestObject.PartGroupQuest) return Run.Goals.CountOf(goal, Player);

        // A part's own goal counts the rewards taken in it. The last part has nothing else, and counts the finished parts.
        List<Goal> missions = Goals.FindAll(other => other.Part == goal.Part && other.What != QuestObject.PartGroupQuest);
        int score = missions.Count > 0 ? missions.Count(IsClaimed) : Enumerable.Range(1, goal.Part - 1).Count(IsFinished);
        return Math.Min(score, goal.Target);
    }

    public bool IsClaimed(Goal goal) => Run.Goals.Claimed.Contains(goal.Id);

    /// <summary>Whether its reward can be taken now. The coins of a trade event come by themselves.</summary>
    public bool IsDue(Goal goal) => !EventRules.IsTrade(Type) && (goal.RewardId > 0 || goal.Points > 0) && !IsClaimed(goal)
        && ScoreOf(goal) >= goal.Target && (goal.BeforePart < 1 || IsFinished(goal.BeforePart));

    /// <summary>Marks the goal as claimed, adds its points to the pass, and returns its reward for the caller to give.</summary>
    public List<Goods> Claim(Goal goal)
    {
        Run.Goals.Claimed.Add(goal.Id);
        if (Run.Pass is { } pass) pass.Points = Math.Min(pass.Points + goal.Points, Steps.Last().Points);
        return Goods.OfReward(Player.Call.Tables, goal.RewardId);
    }

    private bool IsFinished(int part) => Goals.Find(goal => goal.Part == part && goal.What == QuestObject.PartGroupQuest) is { } own && ScoreOf(own) >= own.Target;
}
