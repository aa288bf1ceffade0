using Game.Features.Leagues;
using Game.Shell;
using Game.Ui;
using QvApiModels.League;
using QvApiModels.League.TopHonor;
using Deck = QvApiModels.League.Deck;

namespace Game.Showings.Interface;

/// <content>Where the player stands in the arena.</content>
internal static partial class ExamplePlayer
{
    private static readonly string[] Rivals = ["Marigold", "Barley22", "NightOwl", "Anvil Andy", "MissHattie"];

    /// <summary>The arena with the league and the battles of honour.</summary>
    public static LeagueSelectContent EnterArena(LeagueLobby league, SelectTopHonor? honour = null)
    {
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

    /// <summary>A league in the middle of its season, or in the rest after it.</summary>
    public static LeagueLobby League(LeagueType type, int wins, int tries, bool isRest = false)
    {
        var hero = GameService.Instance.DataManager.Hero;
        var troop = hero.GetHeroInventoryUnits().Take(5).ToList();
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
            Season = new Season { IsSeasonRestPeriod = isRest, RestEndedAt = In(30), SeasonEndedAt = In(42), NextLeagueStartedAt = In(18) },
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

    private static long In(int hours) => DateTimeOffset.UtcNow.AddHours(hours).ToUnixTimeMilliseconds();
}
