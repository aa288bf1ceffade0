/*
 * Answers the requests that show a league tournament, and the two by which a player gives or
 * withdraws a cheer. Handlers start from the running HonorSeason: Drawn lets the bracket and seat
 * views through once betting has begun, ChangeVote works only while betting lasts, and Winners and
 * PastBracket reach earlier seasons through Past. ParticipantsOf, VotesOf and CellsOf build the
 * parts that several answers share, so seats keep the same order and numbering in all of them. The
 * votes are the only part of the bracket that is changed directly here.
 */
using LocalServer.Guild;
using LocalServer.League.Honor;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;
using static LocalServer.League.Tournaments.Bracket;

namespace LocalServer.League.Tournaments;

/// <summary>The tournament as everybody sees it: the bracket, the cheers, and the seasons gone by.</summary>
internal sealed class BracketFeature : IFeature
{
    private const int RememberedSeasons = 12;

    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetMatch, Describe);
        routes.Map(LeagueApi.GetMatchInfo, DescribeSeat);
        routes.Map(LeagueApi.PutBetting, call => ChangeVote(call, isFor: true)).Needs(ContentsType.LeagueWar);
        routes.Map(LeagueApi.DeleteBetting, call => ChangeVote(call, isFor: false)).Needs(ContentsType.LeagueWar);
        routes.Map(LeagueApi.GetMatchHistory, Winners);
        routes.Map(LeagueApi.GetMatchHistoryInfo, PastBracket);
    }

    public static TournamentParticipant ParticipantOf(HonorSeason season, Seat seat)
    {
        Account account = season.Call.People.Get(seat.UserId).Account;
        // The guild is the one from the draw, not the player's present one. If it can no longer be
        // found, the seat is shown like one without a guild, with an empty name and id 0.
        Lodge? guild = seat.GuildId == 0 ? null : Lodges.Find(season.Call, seat.GuildId);
        return new TournamentParticipant
        {
            UserId = seat.UserId,
            ThumbnailMetaId = account.ThumbnailId,
            FrameId = account.FrameId,
            Nickname = account.Nickname,
            GuildName = guild?.Name ?? "",
            GuildId = guild?.Id ?? 0,
            Voted = season.Tournament.VotesFor(seat),
        };
    }

    /// <summary>
    /// The seat stores only hero ids, and they are resolved against the given person, who must
    /// therefore be the seat's owner.
    /// </summary>
    public static List<TournamentDeck> DecksOf(Person person, Seat seat) =>
        seat.Decks.ConvertAll(deck => new TournamentDeck { Slot = deck.Slot, CostumedHeroes = Troop.Of(person, deck.HeroIds).Heroes });

    private static TournamentStateResponse Describe(Call call)
    {
        HonorSeason season = Drawn(call);
        Tournament tournament = season.Tournament;
        // Built once and used for three fields, so the participants' counts and the total come
        // from the same moment.
        BettingUpdateResponse votes = VotesOf(season);
        return new TournamentStateResponse
        {
            State = season.State,
            BanHeroMetaIds = season.Bans,
            Participants = votes.Participants,
            TournamentMatchRecords = CellsOf(tournament),
            TournamentBattleRecords = [.. tournament.At(tournament.Level).Select((seat, index) => StandingOf(tournament, seat, index + 1))],
            VotePosition = votes.VotePosition,
            TotalVoted = votes.TotalVoted,
        };
    }

    /// <summary>
    /// A seat has one cell for each level it has reached, so the winner appears in all of them.
    /// Positions start at 1 again in each level and keep the order of the seats: whoever wins
    /// between positions 3 and 4 stands at position 2 of the next level.
    /// </summary>
    private static List<TournamentMatchRecord> CellsOf(Tournament tournament) =>
    [
        .. from level in Enum.GetValues<TournamentLevel>()
           where level != TournamentLevel.Undefined
           from cell in tournament.At(level).Index()
           select new TournamentMatchRecord { Level = level, Position = cell.Index + 1, UserId = cell.Item.UserId },
    ];

    /// <summary>
    /// An attack can be made once on each deck, so the opponent's number of decks is the most that
    /// a seat can make. Only attacks that may be seen by now count, which lets a made-up player's
    /// count and score grow during the round.
    /// </summary>
    private static TournamentBattleRecord StandingOf(Tournament tournament, Seat seat, int position) => new()
    {
        Level = tournament.Level,
        Position = position,
        UserId = seat.UserId,
        Score = tournament.ScoreSoFar(seat),
        AttackCount = tournament.AttacksSoFar(seat).Count,
        MaxAttackCount = tournament.OpponentOf(seat).Decks.Count,
    };

    private static TournamentUserResponse DescribeSeat(Call call)
    {
        Tournament tournament = Drawn(call).Tournament;
        Seat seat = tournament.Find(call.Path<long>(0)) ?? throw new Refusal(QvErrorCode.ECL_LEAGUE_TOP_HONOR_TOURNAMENT_NOT_A_PARTICIPANT);
        // For a seat that is out, this is the opponent of its last round, which is the one that
        // beat it.
        Seat opponent = tournament.OpponentOf(seat);
        Person defender = call.People.Get(seat.UserId), attacker = call.People.Get(opponent.UserId);

        // Whoever put the seat out is busy with somebody else's decks by now.
        List<Attack> suffered = seat.Level < tournament.Level ? [] : tournament.AttacksSoFar(opponent);
        // The score is what the seat has won by its own attacks, while the attack decks are those
        // sent against it. For a seat that is out the score is 0, because EndRound empties all
        // attacks.
        return new TournamentUserResponse
        {
            Score = tournament.ScoreSoFar(seat),
            DefenceDecks = DecksOf(defender, seat),
            FateIds = [.. defender.FateLevels],
            AttackUserId = opponent.UserId,
            AttackDecks = suffered.ConvertAll(attack =>
                new TournamentAttackDeck { Slot = attack.Slot, CostumedHeroes = Troop.Of(attacker, attack.HeroIds).Heroes, Score = attack.Score }),
        };
    }

    /// <summary>A player has one vote, so saying the same again changes nothing.</summary>
    private static BettingUpdateResponse ChangeVote(Call call, bool isFor)
    {
        HonorSeason season = HonorSeason.Now(call);
        // Checked before anything is touched, so votes stand as they are once betting is over.
        Refusal.Unless(season.Phase == HonorPhase.Betting, QvErrorCode.ECL_LEAGUE_TOURNAMENT_BETTING_FAIL_INVALID_TIME);
        Tournament tournament = season.Tournament;
        Refusal.If(tournament.Find(call.Player.Id) != null, QvErrorCode.EC_INVALID_REQUEST, "Who fights does not cheer.");
        Seat seat = tournament.Find(call.Path<long>(0)) ?? throw new Refusal(QvErrorCode.ECL_LEAGUE_TOP_HONOR_TOURNAMENT_NOT_A_PARTICIPANT);
        // Votes are stored by voter, so a new cheer replaces an earlier one for another seat.
        // Withdrawing names a seat too, and removes the vote only if it is for that seat;
        // otherwise the vote stays and the answer is given as usual.
        if (isFor) tournament.Votes[call.Player.Id] = seat.UserId;
        else if (tournament.FavouriteOf(call.Player.Id) == seat) tournament.Votes.Remove(call.Player.Id);
        // Comes after the change, so that it is handed a season that already holds the new vote.
        HonorPrizes.Follow(call.Player, season);
        return VotesOf(season);
    }

    private static BettingUpdateResponse VotesOf(HonorSeason season)
    {
        Tournament tournament = season.Tournament;
        List<TournamentParticipant> participants = ParticipantsOf(season);
        // Each count includes the crowd's cheers from VotesFor, so the total is larger than the
        // number of stored votes.
        var votes = new BettingUpdateResponse { Participants = participants, TotalVoted = participants.Sum(participant => participant.Voted) };
        // The position counts from 1 in the order of the seats, and is left unset for a player who
        // cheers for nobody.
        if (tournament.FavouriteOf(season.Call.Player.Id) is { } favourite) votes.VotePosition = tournament.Seats.IndexOf(favourite) + 1;
        return votes;
    }

    private static List<TournamentParticipant> ParticipantsOf(HonorSeason season) => season.Tournament.Seats.ConvertAll(seat => ParticipantOf(season, seat));

    private static TournamentHistoryResponse Winners(Call call)
    {
        HonorSeason running = HonorSeason.Now(call);
        // Only seasons before the running one have a winner to show. In season 20 the range is 1
        // to 19 and the last twelve are 8 to 19; in season 1 it is empty, and so is the list.
        return new TournamentHistoryResponse
        {
            TournamentHistoryRecords =
            [
                .. from number in Enumerable.Range(1, running.Number - 1).TakeLast(RememberedSeasons)
                   let past = running.Past(number)
                   select new TournamentHistoryRecord { Season = number, WinnerParticipant = ParticipantOf(past, past.Tournament.Winner) },
            ],
        };
    }

    private static TournamentHistoryInfoResponse PastBracket(Call call)
    {
        HonorSeason running = HonorSeason.Now(call);
        long number = call.Path<long>(0);
        // The number is compared while it is still a long, so a huge one is refused instead of
        // wrapping round in the cast below. The running season is refused as well.
        Refusal.If(number < 1 || number >= running.Number, QvErrorCode.ECL_LEAGUE_TOURNAMENT_MATCH_NOT_FOUND);
        HonorSeason past = running.Past((int)number);
        return new TournamentHistoryInfoResponse { BanHeroMetaIds = past.Bans, Participants = ParticipantsOf(past), TournamentMatchRecords = CellsOf(past.Tournament) };
    }

    private static HonorSeason Drawn(Call call)
    {
        HonorSeason season = HonorSeason.Now(call);
        // Relies on the order of the phases: everything from betting onwards passes. A new phase
        // must be placed with this comparison in mind.
        Refusal.If(season.Phase < HonorPhase.Betting, QvErrorCode.ECL_LEAGUE_TOURNAMENT_MATCH_NOT_FOUND);
        return season;
    }
}
