using LocalServer.Guild;
using LocalServer.League.Tournaments;
using QvApiModels.League.TopHonor;
using QvMetaTable;
using QvMetaTable.Defines;

namespace LocalServer.League.Honor;

/// <summary>What the last finished season has brought a real player. What is still unclaimed when the next one ends goes out by mail.</summary>
internal sealed class HonorPrizes
{
    private const int UnclaimedMail = 6002;

    /// <summary>0 until the player first has to do with the top honor.</summary>
    public int Season { get; set; }

    /// <summary>0 for who did not apply.</summary>
    public int LeagueRank { get; set; }

    public int LeagueSize { get; set; }

    public TournamentLevel OwnLevel { get; set; }

    /// <summary>The farthest that anybody of the player's guild came.</summary>
    public TournamentLevel GuildLevel { get; set; }

    public TournamentLevel VoteLevel { get; set; }

    public List<TopHonorReward> Claimed { get; set; } = [];

    /// <summary>The player's prizes, brought up to the season before this one. From the first call on, none of theirs is passed over.</summary>
    public static HonorPrizes Follow(Player player, HonorSeason running)
    {
        HonorPrizes prizes = player.State<HonorPrizes>();
        int last = running.Number - 1;
        for (int number = prizes.Season == 0 || prizes.Season > last ? last : prizes.Season + 1; number <= last; number++)
        {
            // A season that nobody ever looked at had no real player in it.
            if (number == last || player.Call.Find<HonorBook>(number) != null) prizes.Renew(player, running.Past(number));
        }

        return prizes;
    }

    /// <summary>A row of reward_data, or 0 when nothing of that kind was earned.</summary>
    public int RewardIdOf(MetaTableService tables, TopHonorReward kind)
    {
        int group = tables.ConstantRepository.GetInt(ConstantKeys.TopHonorRewardGroupId);
        return kind switch
        {
            TopHonorReward.League => tables.TopHonorLeagueRewardRepository.GetData(group, LeagueRank, LeagueSize)?.RewardId,
            TopHonorReward.Tournament => tables.TopHonorTournamentRewardRepository.GetData(group, PlayersAt(OwnLevel))?.RewardId,
            TopHonorReward.Guild => tables.TopHonorTournamentGuildRewardRepository.GetData(group, PlayersAt(GuildLevel))?.RewardId,
            TopHonorReward.Vote => tables.TopHonorTournamentCheerRewardRepository.GetData(group, PlayersAt(VoteLevel))?.RewardId,
            _ => null,
        } ?? 0;
    }

    public IEnumerable<int> UnclaimedRewardIds(MetaTableService tables) =>
        Enum.GetValues<TopHonorReward>().Except(Claimed).Select(kind => RewardIdOf(tables, kind)).Where(rewardId => rewardId != 0);

    private static int PlayersAt(TournamentLevel level) => level == TournamentLevel.Undefined ? 0 : 1 << (TournamentLevel.TournamentWin - level);

    private void Renew(Player player, HonorSeason season)
    {
        foreach (int rewardId in UnclaimedRewardIds(player.Call.Tables)) player.Mail.SendReward(UnclaimedMail, rewardId);
        Tournament tournament = season.Tournament;
        (Season, Claimed) = (season.Number, []);
        (LeagueRank, LeagueSize) = (season.League.Ranking.OrderOf(player.Id), season.League.Ranking.Count);
        OwnLevel = tournament.Find(player.Id)?.Level ?? TournamentLevel.Undefined;
        VoteLevel = tournament.FavouriteOf(player.Id)?.Level ?? TournamentLevel.Undefined;

        // Joining a guild for its finalist brings nothing.
        Lodge? guild = Lodges.OfUser(player.Call, player.Id);
        bool wasMember = guild?.FindMember(player.Id)?.JoinedAt < season.TimeOf(HonorPhase.Betting).Start;
        GuildLevel = tournament.Seats.Where(seat => wasMember && seat.GuildId == guild!.Id).Select(seat => seat.Level).DefaultIfEmpty().Max();
    }
}
