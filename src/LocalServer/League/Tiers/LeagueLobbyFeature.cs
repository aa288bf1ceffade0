using LocalServer.Battles;
using LocalServer.Guild;
using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.League;
using ContentsType = QvMetaTable.Defines.ContentsType;

namespace LocalServer.League.Tiers;

/// <summary>What the league's lobby shows: the season, the player's standing, decks, opponents and rewards.</summary>
internal sealed class LeagueLobbyFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetSeasonV2, LeagueWeek.Describe);
        routes.Map(LeagueApi.GetLeagueLobby, Summary);
        routes.Map(LeagueApi.GetLobbyV2, Lobby).Needs(ContentsType.LeagueWar);
        routes.Map(LeagueApi.GetRewardByTypeV2, Rewards);
        routes.Map(LeagueApi.Decks, call => new DecksResponse { Decks = DecksOf(Contender.Today(call.Player)) });
        routes.Map(LeagueApi.UpdateDeck, UpdateDeck);
    }

    /// <summary>Hands over the last season's reward too, so it is only for requests with a transaction id.</summary>
    public static LeagueLobby Lobby(Call call)
    {
        Contender contender = Contender.Today(call.Player);
        contender.Offer();
        return new LeagueLobby
        {
            LeagueUser = StandingOf(call, contender),
            PromotionWinCount = contender.Rules.NeedWinToPromote,
            ChampionWinCount = contender.Rules.NeedWinToChampion,
            FreeChallengeAmount = contender.Rules.FreeChallengeAmount,
            Decks = DecksOf(contender),
            Season = LeagueWeek.Describe(call),
            SeasonRewards = contender.TakeSeasonReward(),
            Opponents = OpponentsOf(call, contender.Career.Matches),
        };
    }

    public static List<Opponent> OpponentsOf(Call call, IEnumerable<LeagueMatch> matches) => [.. matches.Select(match => OpponentOf(call, match))];

    public static Lineup? LineupOf(Deck? deck) => deck == null ? null : new Lineup(deck.Name, deck.HeroIds, HelperId: 0);

    private static LobbyResponse Summary(Call call)
    {
        Contender contender = Contender.Today(call.Player);
        return new LobbyResponse
        {
            Season = LeagueWeek.Describe(call),
            LeagueType = contender.Career.Tier,
            WinCount = contender.Career.Wins,
            RemainChallengeCount = contender.Challenges,
            PromotionWinCount = contender.Rules.NeedWinToPromote,
            ChampionWinCount = contender.Rules.NeedWinToChampion,
            FreeChallengeAmount = contender.Rules.FreeChallengeAmount,
        };
    }

    private static LeagueUser StandingOf(Call call, Contender contender)
    {
        LeagueCareer career = contender.Career;
        return new LeagueUser
        {
            UserId = call.Player.Id,
            LeagueType = career.Tier,
            // The rest looks back on the season.
            WinCount = LeagueWeek.IsResting(call) ? career.SeasonWins : career.Wins,
            LoseCount = career.Losses,
            HasPromotioned = career.IsPromoted,
            IsChampion = career.IsChampion,
            ChallengeCount = career.Wins + career.Losses,
            RemainChallengeCount = contender.Challenges,
            LeaguePlaceInPercentage = Careers.PlaceInPercent(call, career),
            ChampionCount = career.Championships,
            SeasonRecord = career.SeasonRecords(),
            NextSeasonLeagueType = contender.NextSeasonTier,
            LastSeasonLeagueType = career.LastSeasonTier,
        };
    }

    private static Opponent OpponentOf(Call call, LeagueMatch match)
    {
        Person person = call.People.Get(match.UserId);
        return new Opponent
        {
            Id = match.Id,
            UniqueId = match.UserId,
            NickName = person.Nickname,
            ThumbnailMetaId = person.Account.ThumbnailId,
            FrameMetaId = person.Account.FrameId,
            Level = person.Level,
            Guild = Lodges.OfUser(call, match.UserId)?.Name ?? "",
            ChampionCount = Careers.Of(call, match.UserId).Championships,
            MatchResult = match.Result,
            Deck = new DefenseDeck { Name = "", Heroes = [.. match.Heroes], CostumedHeroes = match.Heroes },
            Point = match.Rating,
            DeckPower = match.Heroes.Sum(hero => hero.BattlePower),
        };
    }

    private static RewardByTypeResponse Rewards(Call call)
    {
        var type = call.Path<Reward.RewardType>(0);
        return new RewardByTypeResponse
        {
            LeagueTypeToRewards = Enum.GetValues<LeagueType>().ToDictionary(
                tier => tier.ToString(),
                tier => Goods.OfReward(call.Tables, Contender.RewardIdOf(Contender.RulesOf(call, tier), type)).ConvertAll(goods => goods.Preview())),
        };
    }

    /// <summary>Never none: without a deck the client cannot report a battle that it left.</summary>
    private static List<Deck> DecksOf(Contender contender) => contender.Battle.Decks is { Count: > 0 } used
        ? used.ConvertAll(DeckOf)
        : [new Deck { Name = "", HeroIds = contender.Player.Heroes.Best.ConvertAll(hero => hero.Id) }];

    private static DeckResponse UpdateDeck(Call call, DeckUpdateRequest request) =>
        new() { Deck = DeckOf(Contender.Today(call.Player).Battle.SaveDeck(LineupOf(request.Deck), request.HeroMetaIds)) };

    private static Deck DeckOf(Lineup deck) => new() { Name = deck.Name, HeroIds = deck.HeroIds };
}
