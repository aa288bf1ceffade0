using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>A player's quests before the battles. One opens each day and stays open, so that a missed day can be made up for.</summary>
internal sealed class Scouting(Parade parade)
{
    private readonly List<AdventScoutingQuestData> _quests = QuestsOf(parade.Player.Call, parade.Season);

    /// <summary>The first that is not claimed, even if its day is yet to come; null after the last.</summary>
    public ScoutingQuest? Current => _quests.Find(quest => !IsClaimed(quest)) is { } next ? Describe(next) : null;

    public List<ScoutingQuest> Cleared => [.. _quests.Where(IsClaimed).Select(Describe)];

    /// <summary>Hears every deed of every player, so it looks at the player only when an open quest is about the deed.</summary>
    public static void Count(Player player, Deed deed)
    {
        foreach (AdventSeason season in AdventSeason.Current(player.Call))
        {
            if (season.Scouting.Holds(player.Call.NowMs)) Count(player, season, deed);
        }
    }

    private static void Count(Player player, AdventSeason season, Deed deed)
    {
        Call call = player.Call;
        foreach (AdventScoutingQuestData quest in QuestsOf(call, season))
        {
            bool counts = quest.QuestObject == deed.What && (quest.QuestObjectId == 0 || quest.QuestObjectId == deed.Subject);
            if (!counts || call.NowMs < OpeningOf(quest, season) || !UnlockFeature.IsOpen(player, ContentsType.Advent)) continue;

            Dictionary<int, int> scores = Parade.Find(player, season.Row.Id)!.Progress.QuestScores;
            long before = scores.GetValueOrDefault(quest.Id), amount = Math.Min(deed.Amount, quest.QuestObjectValue);
            scores[quest.Id] = (int)Math.Min(quest.QuestObjectValue, deed.IsPeak ? Math.Max(before, amount) : before + amount);
        }
    }

    public Receipt Claim(int questId)
    {
        AdventScoutingQuestData quest = _quests.Find(row => row.Id == questId) ?? throw new Refusal(QvErrorCode.ECA_ADVENT_SCOUTING_QUEST_NOT_FOUND);
        Refusal.If(IsClaimed(quest), QvErrorCode.ECA_ADVENT_REWARD_ALREADY_REWARDED);
        Refusal.Unless(IsDone(quest), QvErrorCode.ECA_ADVENT_QUEST_INSUFFICIENT_PROGRESS);
        parade.Progress.ClaimedQuests.Add(quest.Id);
        parade.Did(QuestObject.AdventScoutingQuestClear, 1, quest.Id);
        return parade.Player.GrantReward(TransactionReason.AdventScoutingQuestClear, quest.RewardId);
    }

    /// <summary>Closes the quests that were done but never claimed, and gives the ids of their rewards.</summary>
    public List<int> TakeUnclaimedRewards()
    {
        List<AdventScoutingQuestData> unclaimed = _quests.FindAll(quest => IsDone(quest) && !IsClaimed(quest));
        parade.Progress.ClaimedQuests.AddRange(unclaimed.Select(quest => quest.Id));
        return unclaimed.ConvertAll(quest => quest.RewardId);
    }

    private static List<AdventScoutingQuestData> QuestsOf(Call call, AdventSeason season) =>
        call.Tables.AdventScoutingQuestRepository.GetGroupDatas(season.Row.ScoutingQuestGroupNum);

    private static long OpeningOf(AdventScoutingQuestData quest, AdventSeason season) => season.Scouting.Start + ((quest.DayOrder - 1) * Calendar.Day);

    private bool IsClaimed(AdventScoutingQuestData quest) => parade.Progress.ClaimedQuests.Contains(quest.Id);

    private bool IsDone(AdventScoutingQuestData quest) => parade.Progress.QuestScores.GetValueOrDefault(quest.Id) >= quest.QuestObjectValue;

    private ScoutingQuest Describe(AdventScoutingQuestData quest) => new()
    {
        QuestId = quest.Id,
        QuestScore = parade.Progress.QuestScores.GetValueOrDefault(quest.Id),
        QuestObjectValue = quest.QuestObjectValue,
        QuestRewarded = IsClaimed(quest),
        // The screen shows a quest only on the day that it names, so one left over from yesterday must name today.
        QuestAvailableAt = Math.Max(OpeningOf(quest, parade.Season), IsClaimed(quest) ? 0 : Calendar.StartOfDay(parade.Player.Call.Today)),
    };
}
