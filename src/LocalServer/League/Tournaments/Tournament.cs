using LocalServer.Guild;
using LocalServer.League.Honor;
using LocalServer.People;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;
using static LocalServer.League.Tournaments.Bracket;

namespace LocalServer.League.Tournaments;

/// <summary>
/// The knockout of a league's best sixteen. Everybody's decks together are worth the same, shared among them by power; in each round the two
/// of a pair attack each other's decks once each, and the higher score goes on. A tie goes to the better rank in the league.
/// </summary>
internal sealed class Tournament(HonorSeason season)
{
    /// <summary>For made-up players and for who sets none: so many that fifteen heroes can win the whole score.</summary>
    private const int UsualDecks = 3;

    /// <summary>League ranks by position: the best meet last.</summary>
    private static readonly int[] Seeding = [1, 16, 8, 9, 4, 13, 5, 12, 2, 15, 7, 10, 3, 14, 6, 11];

    private readonly Bracket _bracket = season.Call.World<Bracket>(season.Number);

    public List<Seat> Seats => _bracket.Seats;

    public Dictionary<long, long> Votes => _bracket.Votes;

    /// <summary>The round that runs; before the rounds the first, after them the last.</summary>
    public TournamentLevel Level => (TournamentLevel)Math.Clamp(season.Phase - HonorPhase.Betting, 1, (int)TournamentLevel.TournamentFinal);

    public bool IsRunning => season.Phase is >= HonorPhase.Last16 and <= HonorPhase.Final;

    public Seat Winner => At(TournamentLevel.TournamentWin)[0];

    private Population People => season.Call.People;

    public Seat? Find(long userId) => Seats.Find(seat => seat.UserId == userId);

    /// <summary>Their seat, if they have a match in a round that runs now.</summary>
    public Seat? Fighting(long userId) => IsRunning && Find(userId) is { } seat && seat.Level == Level ? seat : null;

    public Seat? FavouriteOf(long voterId) => Votes.TryGetValue(voterId, out long userId) ? Find(userId) : null;

    /// <summary>Who has come as far as this round, by position.</summary>
    public List<Seat> At(TournamentLevel level) => Seats.FindAll(seat => seat.Level >= level);

    /// <summary>In the last round that the seat has come to.</summary>
    public Seat OpponentOf(Seat seat)
    {
        List<Seat> round = At(seat.Level < Level ? seat.Level : Level);
        return round[round.IndexOf(seat) ^ 1];
    }

    public List<Attack> AttacksSoFar(Seat seat) => seat.Attacks.FindAll(attack => attack.SeenFrom <= season.Call.NowMs);

    public int ScoreSoFar(Seat seat) => AttacksSoFar(seat).Sum(attack => attack.Score);

    /// <param name="damage">The share of the deck's health that was taken, from 0 to 1.</param>
    public int ScoreFor(Defence deck, double damage, bool isBeaten) =>
        isBeaten ? deck.Worth : (int)(deck.Worth * damage * (100 - season.Constant(ConstantKeys.TopHonorTournamentClearPercent)) / 100);

    /// <summary>The crowd's cheers come in as the betting goes on, and most of them for the league's best.</summary>
    public long VotesFor(Seat seat)
    {
        (long start, long end) = season.TimeOf(HonorPhase.Betting);
        double turnout = Math.Clamp(0.2 + ((double)(season.Call.NowMs - start) / (end - start)), 0.2, 1);
        double fans = (10 + Math.Pow(Seeding.Length + 1 - seat.LeagueRank, 1.7)) * new SeededDice("fans", season.Number, seat.UserId).Between(0.6, 1.4);
        return (long)(fans * turnout) + Votes.Values.Count(userId => userId == seat.UserId);
    }

    public void Draw(Ranking league)
    {
        List<long> best = [.. league.Top(Seeding.Length).Select(entry => entry.UserId)];
        foreach (int rank in Seeding)
        {
            var seat = new Seat { UserId = best[rank - 1], GuildId = Lodges.IdOfUser(season.Call, best[rank - 1]), LeagueRank = rank };
            if (Crowd.Has(seat.UserId)) SetUsualDecks(seat);
            Seats.Add(seat);
        }
    }

    public void FixDefences()
    {
        int whole = season.Constant(ConstantKeys.TopHonorTournamentPoint);
        foreach (Seat seat in Seats)
        {
            if (seat.Decks.Count == 0) SetUsualDecks(seat);
            long power = seat.Decks.Sum(deck => (long)PowerOf(seat, deck));
            foreach (Defence deck in seat.Decks) deck.Worth = (int)((long)whole * PowerOf(seat, deck) / power);
            seat.Decks[0].Worth += whole - seat.Decks.Sum(deck => deck.Worth);
        }
    }

    /// <summary>They send their strongest troop against the strongest deck, and so on down. Between equals, about one attack in three beats its deck.</summary>
    public void PlanMadeUpAttacks()
    {
        (long start, long end) = season.Current;
        foreach (Seat seat in At(Level).Where(seat => Crowd.Has(seat.UserId)))
        {
            var dice = new SeededDice("tournament", season.Number, (int)Level, seat.UserId);
            Seat opponent = OpponentOf(seat);
            foreach ((Troop troop, Defence deck) in season.TroopsOf(People.Get(seat.UserId)).Zip(opponent.Decks.OrderByDescending(deck => deck.Worth)))
            {
                double damage = Math.Pow((double)troop.Power / PowerOf(opponent, deck), 2) * dice.Between(0.55, 1.25);
                seat.Attacks.Add(new Attack
                {
                    Slot = deck.Slot,
                    HeroIds = troop.SlotIds,
                    SeenFrom = start + dice.Below((end - start) * 5 / 6),
                    Score = ScoreFor(deck, damage, damage >= 1),
                    IsWon = damage >= 1,
                });
            }
        }
    }

    public void EndRound()
    {
        foreach (Seat[] pair in At(Level).Chunk(2)) pair.MaxBy(seat => (seat.Attacks.Sum(attack => attack.Score), -seat.LeagueRank))!.Level++;
        foreach (Seat seat in Seats) seat.Attacks = [];
    }

    public int PowerOf(Seat seat, Defence deck) => Troop.Of(People.Get(seat.UserId), deck.HeroIds).Power;

    private void SetUsualDecks(Seat seat) =>
        seat.Decks = [.. season.TroopsOf(People.Get(seat.UserId)).Take(UsualDecks).Select((troop, index) => new Defence { Slot = index + 1, HeroIds = troop.SlotIds })];
}
