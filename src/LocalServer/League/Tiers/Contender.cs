using LocalServer.Battles;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.League;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using LeagueType = QvApiModels.League.LeagueType;
using TableLeagueType = QvMetaTable.Defines.LeagueType;

namespace LocalServer.League.Tiers;

/// <summary>
/// A real player in the league. Enough wins in a day lead up a tier on the next; in the master league a series makes the season's champion.
/// </summary>
internal sealed class Contender
{
    private const int SeasonRewardMail = 6001;

    private static readonly BattleMode Mode = new(
        GameMode.LeagueWar, TransactionReason.LeagueMatch, TransactionReason.LeagueMatch,
        QvErrorCode.ECL_LEAGUE_DECK_NOT_FOUND, QvErrorCode.ECL_LEAGUE_NO_REMAIN_FREE_CHALLENGE);

    private Contender(Player player) => (Player, Career, Battle) = (player, player.State<LeagueCareer>(), Mode.Of(player));

    public Player Player { get; }

    public LeagueCareer Career { get; }

    public Battle Battle { get; }

    public LeagueWarData Rules => RulesOf(Call, Career.Tier);

    public int Challenges => Player.Energies.Count(Battle.Entry(1).Id);

    /// <summary>The match whose battle has begun and not been reported.</summary>
    public LeagueMatch? Running => Career.Matches.Find(match => match.Result == MatchResult.ENTER);

    public LeagueType NextSeasonTier => Dropped((LeagueType)Math.Min((int)Career.Standing, (int)LeagueType.MASTER), seasons: 1);

    private Call Call => Player.Call;

    private LeagueMatchmaker Matchmaker => new(Player, Career, Rules);

    /// <summary>With all that the clock has brought.</summary>
    public static Contender Today(Player player)
    {
        var contender = new Contender(player);
        contender.CatchUp();
        return contender;
    }

    /// <summary>Still on the day on which the battle began, so that one which lasts past midnight counts for it.</summary>
    public static Contender InBattle(Player player) => new(player);

    public static LeagueWarData RulesOf(Call call, LeagueType tier) => call.Tables.LeagueWarRepository.LeagueTypeToData[(TableLeagueType)(tier + 1)];

    /// <summary>Sees to it that there is an opponent, unless the day is done. A finished series stays on show until another can be begun.</summary>
    public void Offer()
    {
        bool staysOnShow = Career is { Tier: LeagueType.MASTER, Matches.Count: > 0 } && Challenges == 0;
        if (!LeagueWeek.IsResting(Call) && !Career.IsPromoted && !staysOnShow) NextMatch();
    }

    public LeagueMatch NextMatch()
    {
        if (!Career.Matches.Exists(match => match.IsOpen)) DrawAnew();
        return Career.Matches.First(match => match.IsOpen);
    }

    public void DrawAnew()
    {
        if (Career.Tier == LeagueType.MASTER) (Career.Wins, Career.Losses) = (0, 0);
        Matchmaker.Draw();
    }

    /// <summary>Counts a match and pays what it brings.</summary>
    public ChallengeResultResponse Conclude(LeagueMatch match, bool isWon)
    {
        match.Result = isWon ? MatchResult.WIN : MatchResult.LOSE;
        Battle.Abandon();
        if (isWon) CountWin();
        else Career.Losses++;
        Matchmaker.Learn(match);

        bool isMasterWin = isWon && Career.Tier == LeagueType.MASTER;
        bool isCrowned = isMasterWin && !Career.IsChampion && Career.Wins >= Rules.NeedWinToChampion;
        Career.IsPromoted = Career.Tier != LeagueType.MASTER && Career.Wins >= Rules.NeedWinToPromote;
        if (isCrowned) (Career.IsChampion, Career.Championships) = (true, Career.Championships + 1);
        TellDeeds(isWon);

        Career.EndedMatchId = match.Id;
        return Career.EndedResult = new ChallengeResultResponse
        {
            LeagueType = Career.Tier,
            HasPromotion = Career.IsPromoted,
            IsChampion = isCrowned,
            PromotionReward = Pay(Reward.RewardType.PROMOTION, Career.Tier, TransactionReason.LeaguePromotionReward, Career.IsPromoted),
            WinnerReward = Pay(Reward.RewardType.WINNER, Career.Tier, TransactionReason.LeagueMasterWinReward, isMasterWin),
            ChampionReward = Pay(Reward.RewardType.CHAMPION, Career.Tier, TransactionReason.LeagueWinReward, isCrowned),
        };
    }

    /// <summary>What the last season owes, once; else null.</summary>
    public Reward? TakeSeasonReward()
    {
        if (!Career.IsSeasonRewardDue) return null;
        Career.IsSeasonRewardDue = false;
        return Pay(Reward.RewardType.SEASON, Career.LastSeasonTier, TransactionReason.LeagueSeasonReward, isEarned: true);
    }

    public static int RewardIdOf(LeagueWarData rules, Reward.RewardType type) => type switch
    {
        Reward.RewardType.PROMOTION => rules.PromotionRewardId,
        Reward.RewardType.SEASON => rules.SeasonRewardId,
        Reward.RewardType.WINNER => rules.WinRewardId,
        _ => rules.ChampionRewardId,
    };

    private void CatchUp()
    {
        LeagueWeek week = LeagueWeek.OfDay(Call, Career.Day);
        bool isNewDay = Call.Today > Career.Day, isSeasonOver = Call.NowMs >= week.RestStart;

        // The client reports a battle that it left as lost, but not in the master league.
        if (Running is { } left && (isNewDay || isSeasonOver || Career.Tier == LeagueType.MASTER)) Conclude(left, isWon: false);
        if (!isNewDay && !isSeasonOver) return;

        Career.Matches = [];
        if (Career.IsPromoted) (Career.Tier, Career.IsPromoted) = (Career.Tier + 1, false);
        if (isSeasonOver && Career.HasFought) SettleSeason();
        if (!isNewDay) return;

        int seasonsPassed = Calendar.WeekOf(Call.NowMs) - week.Number;
        if (seasonsPassed > 0) (Career.Tier, Career.IsChampion, Career.SeasonWins) = (Dropped(Career.Tier, seasonsPassed), false, 0);
        (Career.Day, Career.Wins, Career.Losses, Career.BoughtChallenges) = (Call.Today, 0, 0, 0);
    }

    private void SettleSeason()
    {
        if (Career.IsSeasonRewardDue) Player.Mail.SendReward(SeasonRewardMail, RulesOf(Call, Career.LastSeasonTier).SeasonRewardId);
        Career.Seasons[Career.Standing] = Career.Seasons.GetValueOrDefault(Career.Standing) + 1;
        (Career.LastSeasonTier, Career.IsSeasonRewardDue, Career.HasFought) = (Career.Tier, true, false);
    }

    private LeagueType Dropped(LeagueType tier, int seasons) =>
        (LeagueType)Math.Max(0, (int)tier - (seasons * Call.Tables.ConstantRepository.GetInt(ConstantKeys.LeagueSeasonDropCount)));

    private void CountWin()
    {
        Career.Wins++;
        Career.SeasonWins++;
        Career.TotalWins++;
        Career.LastWinAt = Call.NowMs;
        LeagueRankingFeature.NoteWins(Player, Career.TotalWins);
    }

    private void TellDeeds(bool isWon)
    {
        Player.Did(isWon ? QuestObject.LeagueWarWin : QuestObject.LeagueWarLose);
        if (Career.IsPromoted) Player.Did(QuestObject.LeagueWarPromote);

        // After every battle and for the lower tiers too: an event that began only today must hear of them.
        for (int tier = 1; tier <= (int)Career.Standing; tier++) Player.Reached(QuestObject.LeagueWarTier, tier, tier);
    }

    /// <summary>The client reads the lists of rewards that were not earned too.</summary>
    private Reward Pay(Reward.RewardType type, LeagueType tier, TransactionReason reason, bool isEarned) => new()
    {
        Type = type,
        LeagueType = tier,
        Acquires = isEarned ? Player.GrantReward(reason, RewardIdOf(RulesOf(Call, tier), type)).All : [],
        Consumes = [],
    };
}
