using LocalServer.Guild.MadeUp;
using LocalServer.Guild.Raids;
using LocalServer.Guild.Wars;
using LocalServer.Inventory;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace LocalServer.Guild.Ranking;

/// <summary>The ranking of all guilds. It is settled when somebody first asks in a week, and then holds for that week.</summary>
internal sealed class Standings
{
    public int Week { get; set; }

    /// <summary>The best first. A guild founded in this week is not among them yet.</summary>
    public List<Entry> Entries { get; set; } = [];

    public static Standings OfThisWeek(Call call)
    {
        Standings standings = call.World<Standings>();
        if (standings.Entries.Exists(entry => entry.BandId > 0 && call.Tables.GuildRankRewardRepository.Get(entry.BandId) == null)) standings.FindBands(call);
        if (standings.Week < Calendar.WeekOf(call.NowMs)) standings.Settle(call);
        return standings;
    }

    public Entry? Find(long guildId) => Entries.Find(entry => entry.GuildId == guildId);

    /// <summary>Whether this week's reward still waits for a member. It goes to those who were there before the week began, once in all guilds.</summary>
    public bool Owes(Player player, Lodge guild) =>
        player.State<GuildSeat>().RankRewardWeek < Week && guild.FindMember(player.Id)!.JoinedAt < Calendar.StartOfWeek(Week) && Find(guild.Id) is { BandId: > 0 };

    /// <summary>Notes that a member has got it.</summary>
    /// <returns>The row of reward_data.</returns>
    public int HandOver(Player player, Lodge guild)
    {
        player.State<GuildSeat>().RankRewardWeek = Week;
        return player.Call.Tables.GuildRankRewardRepository.GetOrThrow(Find(guild.Id)!.BandId).RewardId;
    }

    /// <summary>For a member who will have no other chance to fetch it.</summary>
    public List<Goods> TakeDue(Player player, Lodge guild) =>
        Owes(player, guild) ? Goods.OfReward(player.Call.Tables, HandOver(player, guild)) : [];

    private void Settle(Call call)
    {
        int thisWeek = Calendar.WeekOf(call.NowMs), firstMissed = Math.Max(Week + 1, OldestWeekInMail(call));
        MailLeftovers(call);
        Entries = Rank(call, thisWeek);
        FindBands(call);

        // A week in which nobody looked was never settled. It is paid by the place that a guild has now.
        for (Week = firstMissed; Week < thisWeek; Week++) MailLeftovers(call);
        Week = thisWeek;
    }

    private List<Entry> Rank(Call call, int week)
    {
        List<Entry> entries = [.. Lodges.All(call).Where(guild => guild.FoundedAt < Calendar.StartOfWeek(week))
            .Select(guild => Score(call, guild)).OrderByDescending(entry => entry.Points)];
        foreach ((int index, Entry entry) in entries.Index())
        {
            entry.Order = index + 1;
            entry.PreviousOrder = Find(entry.GuildId)?.Order ?? entry.Order;
        }

        return entries;
    }

    /// <summary>Also in the middle of a week, when an update has taken away one of those found.</summary>
    private void FindBands(Call call)
    {
        List<GuildRankRewardData> bands = call.Tables.GuildRankRewardRepository.GetDatas();
        foreach (Entry entry in Entries)
        {
            int percent = (int)Math.Ceiling(100.0 * entry.Order / Entries.Count);
            entry.BandId = bands.Find(band => Holds(band, band.Type == ValueConfigType.Constant ? entry.Order : percent))?.Id ?? 0;
        }
    }

    private void MailLeftovers(Call call)
    {
        foreach ((_, Lodge guild) in call.Every<Lodge>())
        {
            foreach (Player player in guild.Members.Select(member => call.FindPlayer(member.UserId)).OfType<Player>())
                player.Mail.SendMore(GuildMails.LeftBehind, TakeDue(player, guild));
        }
    }

    /// <summary>The first week whose reward, mailed when the week was over, would not have run out by now.</summary>
    private static int OldestWeekInMail(Call call) =>
        Calendar.WeekOf(call.NowMs - (call.Tables.MailRepository.GetOrThrow(GuildMails.LeftBehind).ExpireTime * Calendar.Hour));

    private static bool Holds(GuildRankRewardData band, int value) => value > band.MinRankValue && value <= band.MaxRankValue;

    private static Entry Score(Call call, Lodge guild)
    {
        GuildRaid.CatchUp(call, guild);
        GuildWar.CatchUp(call, guild);
        ConstantRepository constants = call.Tables.ConstantRepository;
        float wars = Weighted(call, GuildRank10RecordType.GuildWar, Past.WarsOf(call, guild).Select(war => war.Own.VictoryPoints));
        float raids = Weighted(call, GuildRank10RecordType.GuildRaid, Past.RaidsOf(call, guild).Select(raid => LevelsOf(call, raid)));
        return new Entry
        {
            GuildId = guild.Id,
            PowerPoints = (int)(Strength.Of(call, guild) * constants.GetFloat(ConstantKeys.GuildRankPointPerPower)),
            WarPoints = (int)(wars * constants.GetFloat(ConstantKeys.GuildRankPointPerWarPoint)),
            RaidPoints = (int)(raids * constants.GetFloat(ConstantKeys.GuildRankPointPerRaidLevel)),
        };
    }

    /// <summary>The levels of the easier bosses count as beaten, so that moving up never costs points.</summary>
    private static long LevelsOf(Call call, Chronicle.RaidEntry raid) =>
        raid.LevelsBeaten + RaidBoss.Choices(call, raid.Number).Take((int)raid.Difficulty).Sum(easier => easier.Last.Number);

    private static float Weighted(Call call, GuildRank10RecordType type, IEnumerable<long> latestFirst) =>
        latestFirst.Zip(call.Tables.GuildRank10RecordWeightRepository.GetValues().First(row => row.Type == type).Weight, (score, weight) => score * weight).Sum();

    /// <summary>One guild's place.</summary>
    public sealed class Entry
    {
        public long GuildId { get; set; }

        public int Order { get; set; }

        public int PreviousOrder { get; set; }

        /// <summary>The row of guild_rank_reward_data.</summary>
        public int BandId { get; set; }

        public int PowerPoints { get; set; }

        public int WarPoints { get; set; }

        public int RaidPoints { get; set; }

        public int Points => PowerPoints + WarPoints + RaidPoints;
    }
}
