using Game.Services;
using Game.Ui;
using Game.Ui.Rows.Guilds;
using Game.Ui.Rows.Rewards;
using QvApiModels.Guild;
using static Game.Ui.Rows.Guilds.GuildRaidContributionListItem;
using static Game.Ui.Rows.Guilds.GuildRaidParticipateListItem;
using static Game.Ui.Rows.Guilds.GuildRaidParticipateScore;
using static Game.Ui.Rows.Guilds.GuildRaidTopAttackerListItem;

namespace Game.Features.GuildRaids;

/// <content>Who has done what, and what it is worth.</content>
public sealed partial class GuildRaidContent
{
    private static List<Rank> Ranks => DataManager.Guild.RaidResponse?.DamageRanks ?? [];

    private static Dictionary<long, List<History>> Histories => DataManager.Guild.RaidResponse?.RecentHistories ?? [];

    /// <summary>What beating the boss once more brings to everybody who fights.</summary>
    public List<RewardListItem.RewardListItemData> GetLevelRewards()
    {
        var levels = MetaTableManager.GuildRaidRewardGroupRepository.GetGroupData(Data.Boss.RewardGroupId);
        return UIUtils.GetRewardItemDatas(levels.FirstOrDefault(row => row.Level == Data.Level)?.RewardId ?? 0);
    }

    /// <summary>All levels, the highest first.</summary>
    /// <param name="markedLevel">The one that stands out.</param>
    public List<GuildRaidRewardListItem.RewardListItemData> GetRewardGroup(int markedLevel) =>
    [
        .. MetaTableManager.GuildRaidRewardGroupRepository.GetGroupData(Data.Boss.RewardGroupId).OrderByDescending(static row => row.Level)
            .Select((row, i) => new GuildRaidRewardListItem.RewardListItemData(row, row.Level == markedLevel, i, Data.LevelsBeaten, Data.Monster.Id)),
    ];

    public static List<TopAttackerListItemData> GetTopAttackers() =>
        Ranks.ConvertAll(static rank => new TopAttackerListItemData { Name = rank.NickName ?? "", Rank = rank.Order, Score = rank.Score });

    public static List<ContributionListItemData> GetContributions() => [.. Ranks.Select(static (rank, i) => new ContributionListItemData(rank, Ranks[0].Score, i))];

    /// <summary>The newest attacks, with the time that has passed since.</summary>
    public static IEnumerable<(TimeSpan Ago, ParticipateScoreData Score)> GetRecentAttacks() =>
        Histories.Values.SelectMany(static day => day).Select(static attack => (TimeSpan.FromSeconds(Math.Max(Util.GetCurrentTimeStamp() - attack.CreatedAt, 0)), ScoreOf(attack)));

    /// <summary>The attacks of each day of the raid, the newest day first. The quiet days before the first attack are shown too.</summary>
    public List<GuildRaidParticipateListItemData> GetDays()
    {
        var start = Util.ToUtcDateTimeMilliseconds(Data.Raid.StartTime).Date;
        var days = Histories.Select(day => new GuildRaidParticipateListItemData
        {
            Day = (Util.ToUtcDateTimeMilliseconds(day.Key).Date - start).Days + 1,
            ParticipateScoreDatas = day.Value.ConvertAll(ScoreOf),
        }).ToList();
        if (days.Count > 0)
            days.AddRange(Enumerable.Range(1, Math.Max(days.Min(static day => day.Day) - 1, 0)).Select(static day => new GuildRaidParticipateListItemData { Day = day }));
        days = [.. days.OrderByDescending(static day => day.Day)];
        for (int i = 0; i < days.Count; i++) days[i].Index = i;
        return days;
    }

    private static ParticipateScoreData ScoreOf(History attack) => new(attack.NickName ?? "", attack.Score);
}
