/*
 * Carries a real player's attack from its start to its result. Prepare checks the deck and records
 * the attack, Update reports the turns, and Result closes it; the latter two share Report. All of
 * them pass through Target, which finds the player's seat and the opposing deck in the running
 * round. The Attack on the seat keeps score, number of reports and outcome, while the ticket of
 * the player's battle supplies the power and starting time by which a report is judged. Prepare
 * must come first, since a report on a slot without an attack is refused.
 */
using LocalServer.Battles;
using LocalServer.League.Honor;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;
using static LocalServer.League.Tournaments.Bracket;

namespace LocalServer.League.Tournaments;

/// <summary>A real player's attack on one deck of the round's opponent. It costs nothing but its heroes' turn in that round.</summary>
internal sealed class TournamentBattleFeature : IFeature
{
    public static readonly BattleMode Mode = new(
        GameMode.TopHonorTournament, TransactionReason.TopHonorLeaguePrepare, TransactionReason.TopHonorLeaguePrepare,
        QvErrorCode.ECL_LEAGUE_TOURNAMENT_BATTLE_HERO_ERROR, EntryCode: 0);

    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.TournamentPrepare, Prepare);
        routes.Map(LeagueApi.TournamentUpdate, Update);
        routes.Map(LeagueApi.TournamentResult, Result);
    }

    private static bool Prepare(Call call, TournamentPrepareRequest request)
    {
        HonorSeason season = HonorSeason.Now(call);
        (Seat seat, Defence deck) = Target(season, request.TournamentLevel, request.DefenceUserId, request.DefenceSlot);
        Battle battle = Mode.Of(call.Player);
        Lineup? lineup = HonorSeason.LineupOf(request.Deck);
        // One attack for each deck and round, even if it was left unfinished. EndRound empties the
        // list, which opens the slots again.
        Refusal.If(seat.Attacks.Exists(attack => attack.Slot == deck.Slot), QvErrorCode.ECL_LEAGUE_TOURNAMENT_DUPLICATE_REQEUST);
        // Applies to the beginning alone: an attack already under way may still report for as long
        // as its round runs.
        Refusal.If(season.IsTooLateToBegin, QvErrorCode.ECL_LEAGUE_TOURNAMENT_TYPE_NOT_MATCH);
        List<long> heroIds = season.Admit(battle, request.Deck, unitIds: null).SlotIds;
        // Heroes are spent when an attack begins, not when it ends. If 11 and 12 went against the
        // first deck, a troop with 12 is refused for the second.
        Refusal.If(seat.UsedHeroes().Intersect(heroIds).Any(), QvErrorCode.ECL_LEAGUE_DECK_ALREADY_USED_HEROES);
        battle.Begin(deck.Slot, lineup, unitIds: null);
        // Added at the end, which makes it the one attack that Report still changes; an earlier
        // one without a result is closed by this. SeenFrom stays 0, so others see it at once.
        seat.Attacks.Add(new Attack { Slot = deck.Slot, HeroIds = heroIds });
        return true;
    }

    private static bool Update(Call call, TournamentUpdateRequest request)
    {
        Report(call, request.TournamentLevel, request.DefenceUserId, request.DefenceSlot, request.DefenceHeroes, isWon: null);
        return true;
    }

    private static TournamentResultResponse Result(Call call, TournamentResultRequest request)
    {
        Attack attack = Report(call, request.TournamentLevel, request.DefenceUserId, request.DefenceSlot, request.DefenceHeroes, request.IsClear);
        return new TournamentResultResponse { Point = attack.Score, Win = attack.IsWon == true };
    }

    /// <summary>Only the latest attack takes reports, and only until its result: the client does not wait for a turn's, so one may come late.</summary>
    private static Attack Report(Call call, int level, long defenderId, int slot, List<TournamentHero>? defenders, bool? isWon)
    {
        HonorSeason season = HonorSeason.Now(call);
        (Seat seat, Defence deck) = Target(season, level, defenderId, slot);
        Attack attack = seat.Attacks.Find(made => made.Slot == slot) ?? throw new Refusal(QvErrorCode.ECL_LEAGUE_TOURNAMENT_BATTLE_PREPARE_NOT_FOUND);
        // A late or repeated report gets the stored attack back instead of an error, so sending a
        // result twice answers with the same points and counts no further turn.
        if (attack.IsWon != null || attack != seat.Attacks[^1]) return attack;

        // With a win, the health that is sent may be that of the turn before. What no troop could have done is no win and brings nothing.
        BattleTicket ticket = Mode.Of(call.Player).Open(slot);
        double damage = DamageTo(deck, defenders);
        long health = TroopLimits.HealthOfHeroes(call.Tables, Troop.Of(call.People.Get(defenderId), deck.HeroIds).Heroes);
        // Counted up before use, so the first report stands for one turn. A report that turns out
        // impossible has still been counted.
        int turns = TroopLimits.TurnsWithin(++attack.Reports, ticket.BegunAt, call.NowMs);
        // A win is measured as the deck's whole health, whatever was sent. Against 50000 health, a
        // reported share of 0.4 needs 20000 to be within the troop's reach, and a win needs all
        // 50000.
        bool isPossible = (isWon == true ? 1 : damage) * health <= TroopLimits.MostDamage(ticket.Power, turns, health);
        // The damage is the total up to now, so the score is replaced and not added to. For a deck
        // worth 1000 and a clear percent of 50, a share of 0.4 gives 1000 * 0.4 * 50 / 100 = 200,
        // and a win gives 1000. An impossible report leaves the score of the one before.
        if (isPossible) attack.Score = season.Tournament.ScoreFor(deck, damage, isBeaten: isWon == true);
        else if (isWon == true) isWon = false;
        // A turn's report sets null here, which keeps the attack open; true or false closes it for
        // good.
        attack.IsWon = ticket.IsWon = isWon;
        return attack;
    }

    private static double DamageTo(Defence deck, List<TournamentHero>? defenders)
    {
        Refusal.Unless(
            defenders?.Count == deck.HeroIds.Count && defenders.TrueForAll(hero => hero?.MaxHp > 0),
            QvErrorCode.ECL_LEAGUE_TOURNAMENT_BATTLE_HERO_ERROR, "These are not the deck's heroes.");
        // Each hero weighs the same, however much health they have: with one at 100 of 100 and one
        // at 0 of 900, the damage is 0.5. The clamp keeps health below zero or above the maximum
        // from pushing a share out of 0 to 1.
        return 1 - defenders.Average(hero => Math.Clamp((double)hero.CurrentHp / hero.MaxHp, 0, 1));
    }

    /// <summary>A round that is over is refused with the code on which the client leaves its battle.</summary>
    private static (Seat Own, Defence Deck) Target(HonorSeason season, int level, long defenderId, int slot)
    {
        Tournament tournament = season.Tournament;
        Refusal.Unless(tournament.IsRunning && (int)tournament.Level == level, QvErrorCode.ECL_LEAGUE_TOURNAMENT_TYPE_NOT_MATCH);
        // Somebody who was drawn but is already out gets the same refusal as somebody who never
        // took part.
        Seat own = tournament.Fighting(season.Call.Player.Id) ?? throw new Refusal(QvErrorCode.ECL_LEAGUE_TOP_HONOR_TOURNAMENT_NOT_A_PARTICIPANT);
        Seat opponent = tournament.OpponentOf(own);
        Defence? deck = opponent.Decks.Find(defence => defence.Slot == slot);
        // The opponent is worked out from the bracket, and the id that was sent must agree with
        // it, so a player can reach only the decks of their own pairing. Past this line the deck
        // is known to exist.
        Refusal.If(opponent.UserId != defenderId || deck == null, QvErrorCode.ECL_LEAGUE_TOURNAMENT_MATCH_NOT_FOUND);
        return (own, deck);
    }
}
