/*
 * Makes the responses behind the arena screens: the league, the battles of honour and their
 * tournament. EnterArena stores a league and an honour state in the arena content and returns it,
 * while the other methods only build answers for the caller to use. Heroes come from the player's
 * inventory, mostly through Troop, so that must be filled first. Times go through In and are
 * counted from the moment of the call.
 */
using Game.Features.Leagues;
using Game.Shell;
using Game.Ui;
using QvApiModels.Hero;
using QvApiModels.League;
using QvApiModels.League.TopHonor;
using Deck = QvApiModels.League.Deck;

namespace Showings.Interface;

/// <content>Where the player stands in the arena.</content>
internal static partial class ExamplePlayer
{
    /// <summary>
    /// The number of names sets the number of opponents, records and past winners. League also
    /// counts on five when it works out the lost matches.
    /// </summary>
    private static readonly string[] Rivals = ["Marigold", "Barley22", "NightOwl", "Anvil Andy", "MissHattie"];

    /// <summary>The arena with the league and the battles of honour.</summary>
    public static LeagueSelectContent EnterArena(LeagueLobby league, SelectTopHonor? honour = null)
    {
        // Without an honour state given, the player takes part in a league that ends in 26 hours.
        var arena = ContentBase.OfScene<LeagueSelectContent>();
        arena.SetSelect(new SelectResponse
        {
            League = league,
            TopHonor = honour ?? new SelectTopHonor { TopHonorState = TopHonorState.League, EndAt = In(26), Participate = true, LeaguePoint = 1240, LeagueDefDeckBattlePower = 48210 },
            TopHonorHistoryHall = new SelectTopHonorHistoryHall { SeasonNumber = 11, WinnerNickname = "NightOwl", HasGuild = true, WinnerGuildName = "MoonlightBakers", WinnerThumbnailMetaId = 5, WinnerFrameMetaId = 3 },
            TopHonorRewardAble = true,
        });
        return arena;
    }

    /// <summary>A league in the middle of its season, on its last day, or in the rest after it.</summary>
    public static LeagueLobby League(LeagueType type, int wins, int tries, bool isRest = false, bool isLastDay = false)
    {
        // The first five heroes serve as the player's deck and as the defence of each opponent.
        var hero = GameService.Instance.DataManager.Hero;
        var troop = hero.GetHeroInventoryUnits().Take(5).ToList();
        // Promotion comes at 3 wins below MASTER and the championship at 4 wins in MASTER; both
        // numbers are repeated in the win counts below and must change together. Only MASTER lists
        // opponents. Five less the tries left gives the matches fought: with 2 wins and 1 try
        // left, the first two are won, the next two lost and the last is open.
        return new LeagueLobby
        {
            LeagueUser = new LeagueUser
            {
                LeagueType = type,
                WinCount = wins,
                RemainChallengeCount = tries,
                HasPromotioned = type != LeagueType.MASTER && wins >= 3,
                IsChampion = type == LeagueType.MASTER && wins >= 4,
                ChampionCount = 3,
            },
            PromotionWinCount = 3,
            ChampionWinCount = 4,
            FreeChallengeAmount = 5,
            Decks = [new Deck { Name = "", HeroIds = troop.ConvertAll(static one => one.Id) }],
            Season = new Season { IsSeasonRestPeriod = isRest, IsLastLeagueInSeason = isLastDay, RestEndedAt = In(30), SeasonEndedAt = In(isLastDay ? 14 : 42), NextLeagueStartedAt = In(18) },
            Opponents = type != LeagueType.MASTER ? [] : [.. Rivals.Select((name, i) => new Opponent
            {
                Id = i + 1,
                UniqueId = i + 100,
                NickName = name,
                Guild = "Lantern Lodge",
                ThumbnailMetaId = i + 1,
                FrameMetaId = i + 1,
                ChampionCount = i + 1,
                MatchResult = i < wins ? MatchResult.WIN : i < 5 - tries ? MatchResult.LOSE : MatchResult.NONE,
                Deck = new DefenseDeck { CostumedHeroes = troop },
            })],
        };
    }

    /// <summary>
    /// Bans the 16th to the 21st unit of the table and defends with the first five heroes owned.
    /// </summary>
    public static TopHonorPrepareInfoResponse Entry() => new()
    {
        Participate = true,
        BanHeroMetaId = [.. Tables.UnitRepository.GetValues().Skip(15).Take(6).Select(static unit => unit.Id)],
        DefDeck = new QvApiModels.League.TopHonor.Deck { HeroIds = [.. Troop(0).Select(static hero => hero.Id)] },
    };

    /// <summary>
    /// Rival points fall by 60 from 1310 to 1070 and ranks rise by 3 from 9 to 21. Attack is false
    /// for the third rival alone.
    /// </summary>
    public static TopHonorLeagueResponse HonourLeague() => new()
    {
        Point = 1240,
        Rank = 12,
        TotalUser = 200,
        Opponents = [.. Rivals.Select(static (name, i) => new TopHonorLeagueOpponent
        {
            UserId = i + 100,
            Nickname = name,
            Point = 1310 - (i * 60),
            Rank = 9 + (i * 3),
            Heroes = Troop(i),
            Attack = i != 2,
            ResultPoint = 12,
        })],
    };

    /// <summary>
    /// The player's 1240 points at rank 12 match the last row of the list: 2200 - 12 * 80 = 1240.
    /// Names wrap around the rivals, so place 5 is the first of them again; that place is also the
    /// one without a guild.
    /// </summary>
    public static TopHonorLeagueRankResponse HonourRanking() => new()
    {
        RewardGroupId = Tables.TopHonorLeagueRewardRepository.GetValues()[0].GroupId,
        UserRank = new TopHonorRankingList(7, 12, 1240) { NickName = "Captain Juno", Level = 42, ThumbnailMetaId = 5, FrameMetaId = 3 },
        RankingList = [.. Enumerable.Range(1, 12).Select(static place => new TopHonorRankingList(place, place, 2200 - (place * 80))
        {
            NickName = Rivals[place % Rivals.Length],
            Level = 60 - place,
            ThumbnailMetaId = place,
            FrameMetaId = place,
            HasGuild = place != 5,
            GuildName = "MoonlightBakers",
            GuildMarkId = 1,
        })],
    };

    /// <summary>
    /// Attacks and defences alternate, starting with an attack. The third battle is lost and costs
    /// 4 points; the others bring 12, 11, 9 and 8.
    /// </summary>
    public static TopHonorLeagueRecordResponse HonourRecords() => new()
    {
        TopHonorLeagueRecords = [.. Rivals.Select(static (name, i) => new TopHonorLeagueRecord
        {
            Attack = i % 2 == 0,
            Victory = i != 2,
            PlayerNickname = "Captain Juno",
            PlayerPower = 48210,
            OpponentNickname = name,
            OpponentPower = 43100 + (i * 900),
            ResultPoint = i == 2 ? -4 : 12 - i,
        })],
    };

    /// <summary>
    /// Rank 12 of 200 repeats the numbers in HonourLeague, and the reward group is the one
    /// HonourRanking uses, so keep them in step.
    /// </summary>
    public static TopHonorRewardInfoResponse Honours() => new()
    {
        RewardGroupId = Tables.TopHonorLeagueRewardRepository.GetValues()[0].GroupId,
        LeagueRank = 12,
        LeagueTotalParticipation = 200,
        LeagueRewardAble = true,
        TournamentLevel = TournamentLevel.Tournament8,
        TournamentRewardAble = true,
        TournamentRewarded = true,
        GuildUserLevel = TournamentLevel.Tournament16,
        TournamentGuildRewardAble = true,
    };

    /// <summary>Sixteen players, of whom the player is the first. Of two who meet, the first or the second wins in turn.</summary>
    /// <param name="state">How far it is. A season that is over has a winner.</param>
    public static TournamentStateResponse Tournament(TopHonorState state)
    {
        // The player stands first, and the winner rule takes the first of the first pair, so the
        // player goes through every round.
        long own = GameService.Instance.DataManager.User.UserId;
        long[] players = [own, .. Enumerable.Range(1, 15).Select(static i => 100L + i)];
        // The participants are copied out here, before players shrinks round by round, so the
        // answer keeps all sixteen however far the tournament is.
        var answer = new TournamentStateResponse
        {
            State = state,
            TotalVoted = 136,
            Participants = [.. players.Select((id, i) => new TournamentParticipant
            {
                UserId = id,
                Nickname = i == 0 ? "Captain Juno" : Rivals[i % Rivals.Length],
                GuildName = i % 4 == 1 ? "" : "Lantern Lodge",
                ThumbnailMetaId = i + 1,
                FrameId = i + 1,
                Voted = i + 1,
            })],
            TournamentMatchRecords = [],
            TournamentBattleRecords = [],
        };
        // States not named here, such as a season that is over, run all five rounds, which leave
        // 16, 8, 4, 2 and 1 players.
        int rounds = state switch { TopHonorState.Betting or TopHonorState.Tournament16 => 1, TopHonorState.Tournament8 => 2, _ => 5 };
        for (int round = 1; round <= rounds; round++)
        {
            // Pairs are neighbours in the list. From own, 101, 102, 103, the first pair gives own
            // and the second gives 103. The number of players must halve evenly, or a leftover at
            // an odd place would have no second entry to pick.
            if (round > 1) players = [.. players.Chunk(2).Select(static (pair, i) => pair[i % 2])];
            answer.TournamentMatchRecords.AddRange(players.Select((id, i) => new TournamentMatchRecord { Level = (TournamentLevel)round, Position = i + 1, UserId = id }));
        }

        // Battles are added only for the last round reached and only for those still in it, so
        // this has to follow the loop. In Tournament8 that makes eight records, with scores from
        // 312 down to 144.
        answer.TournamentBattleRecords.AddRange(players.Select((id, i) => new TournamentBattleRecord
        {
            Level = (TournamentLevel)rounds,
            Position = i + 1,
            UserId = id,
            Score = 312 - (i * 24),
            AttackCount = i % 4,
            MaxAttackCount = 5,
        }));
        return answer;
    }

    /// <summary>
    /// Seasons run from 7 to 11 in the order of the rivals; the third winner has an empty guild
    /// name.
    /// </summary>
    public static TournamentHistoryResponse Winners() => new()
    {
        TournamentHistoryRecords = [.. Rivals.Select(static (name, i) => new TournamentHistoryRecord
        {
            Season = 7 + i,
            WinnerParticipant = new TournamentParticipant { Nickname = name, GuildName = i == 2 ? "" : "MoonlightBakers", ThumbnailMetaId = i + 1, FrameId = i + 1 },
        })],
    };

    /// <summary>
    /// Slots start at 1 and step by five heroes, so no two decks share one, and the first five
    /// heroes are left out. Five decks need 30 heroes to be full.
    /// </summary>
    public static List<TournamentDeck> Defences(int count) => [.. Enumerable.Range(1, count).Select(static slot => new TournamentDeck { Slot = slot, CostumedHeroes = Troop(slot * 5) })];

    /// <summary>
    /// The two attack decks score 136 and 172, and overlap in heroes because Troop moves on by only
    /// one.
    /// </summary>
    public static TournamentUserResponse Rival() => new()
    {
        DefenceDecks = Defences(5),
        AttackDecks = [.. Enumerable.Range(1, 2).Select(static slot => new TournamentAttackDeck { Slot = slot, Score = 100 + (slot * 36), CostumedHeroes = Troop(slot) })],
    };

    private static Game.MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    /// <summary>
    /// Five heroes after skipping the given number of them, not of whole troops. Past the end of
    /// the inventory the list is shorter or empty, and nothing is thrown.
    /// </summary>
    private static List<HeroInventoryUnitWithCostume> Troop(int number) => [.. GameService.Instance.DataManager.Hero.GetHeroInventoryUnits().Skip(number).Take(5)];

    /// <summary>
    /// Unix time in milliseconds, the given number of hours from now.
    /// </summary>
    public static long In(int hours) => DateTimeOffset.UtcNow.AddHours(hours).ToUnixTimeMilliseconds();
}
