using LocalServer.Inventory;
using QvApiModels.Inventory.Private;
using QvApiModels.Member;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.People;

/// <summary>The goals of one ranking. When the first player in the world reaches one, everybody may fetch its reward.</summary>
/// <param name="madeUpPioneer">The made-up player who has reached a goal by now, if any has.</param>
internal sealed class Milestones(Call call, RankingObjectType type, Func<RankingFirstAchievedData, Person?> madeUpPioneer)
{
    /// <summary>Who was first, by the name of today; those whose account is erased by the name of then.</summary>
    public IEnumerable<(RankingFirstAchievedData Goal, Person First, string Nickname)> Reached =>
        from goal in Goals
        let first = FirstAt(goal)
        where first != null
        select (goal, first, first.Nickname == User.NoName ? call.World<Pioneers>().NameByGoal.GetValueOrDefault(goal.Id, User.NoName) : first.Nickname);

    /// <summary>The goals whose rewards the calling player has fetched.</summary>
    public IEnumerable<RankingFirstAchievedData> Rewarded => Goals.Where(goal => call.Player.State<MilestoneRewards>().GoalIds.Contains(goal.Id));

    private IEnumerable<RankingFirstAchievedData> Goals => call.Tables.RankingFirstAchievedRepository.GetValues().Where(goal => goal.RankingObjectType == type);

    /// <summary>Writes the player down for each goal of theirs that nobody has reached before.</summary>
    public void Note(Player player, Func<RankingFirstAchievedData, bool> hasReached)
    {
        foreach (RankingFirstAchievedData goal in Goals.Where(goal => hasReached(goal) && FirstAt(goal) == null))
        {
            Pioneers pioneers = call.World<Pioneers>();
            (pioneers.UserByGoal[goal.Id], pioneers.NameByGoal[goal.Id]) = (player.Id, player.Account.Nickname);
        }
    }

    public Receipt Reward(RankingFirstAchievedData goal, TransactionReason reason, int unreachedCode, int repeatedCode)
    {
        Refusal.If(FirstAt(goal) == null, unreachedCode, "Nobody has reached the goal.");
        Refusal.Unless(call.Player.State<MilestoneRewards>().GoalIds.Add(goal.Id), repeatedCode);
        return call.Player.GrantReward(reason, goal.RewardId);
    }

    private Person? FirstAt(RankingFirstAchievedData goal) =>
        call.World<Pioneers>().UserByGoal.TryGetValue(goal.Id, out long userId) ? call.People.Get(userId) : madeUpPioneer(goal);

    /// <summary>The real players who reached a goal before anybody else, made-up players included.</summary>
    private sealed class Pioneers
    {
        public Dictionary<int, long> UserByGoal { get; set; } = [];

        public Dictionary<int, string> NameByGoal { get; set; } = [];
    }

    private sealed class MilestoneRewards
    {
        public HashSet<int> GoalIds { get; set; } = [];
    }
}
