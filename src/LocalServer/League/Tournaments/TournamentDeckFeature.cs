/*
 * Serves the tournament routes by which a participant reads the heroes their seat has used and
 * lists, puts and deletes its defence decks. Each handler builds the season from the call and
 * looks up the caller's own seat in its tournament; without a seat the call is refused. Put and
 * Delete both pass through EmptySlot, which checks phase and slot number and then clears the slot.
 */
using LocalServer.League.Honor;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.League.TopHonor;
using static LocalServer.League.Tournaments.Bracket;

namespace LocalServer.League.Tournaments;

/// <summary>The decks of a real player among the sixteen. Defences are set while the others cheer.</summary>
internal sealed class TournamentDeckFeature : IFeature
{
    public const int Slots = 5;

    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetAttackDeck, call => new GetAttackDeckResponse { UsedHeroIds = OwnSeat(HonorSeason.Now(call)).UsedHeroes() });
        routes.Map(LeagueApi.GetDefenceDeck, List);
        routes.Map(LeagueApi.PutDefenceDeck, Put);
        routes.Map(LeagueApi.DeleteDefenceDeck, Delete);
    }

    private static GetDefenceDeckResponse List(Call call) => new()
    {
        Decks = BracketFeature.DecksOf(Population.Of(call.Player), OwnSeat(HonorSeason.Now(call))),
        FateIds = [.. call.Player.Heroes.FateLevels],
    };

    private static PutDefenceDeckResponse Put(Call call, PutDefenceDeckRequest request)
    {
        HonorSeason season = HonorSeason.Now(call);
        // The slot is cleared before the hero check below, so a new deck may reuse heroes of the
        // deck it replaces; only the other slots can clash.
        Seat seat = EmptySlot(season, request.Slot);
        List<long> heroIds = season.Admit(TournamentBattleFeature.Mode.Of(call.Player), request.DefenceDeck, unitIds: null).SlotIds;
        Refusal.If(seat.Decks.Exists(deck => deck.HeroIds.Intersect(heroIds).Any()), QvErrorCode.ECL_LEAGUE_DECK_ALREADY_USED_HEROES);
        // Kept in slot order: with decks in 1 and 4, putting slot 3 gives 1, 3, 4.
        seat.Decks = [.. seat.Decks.Append(new Defence { Slot = request.Slot, HeroIds = heroIds }).OrderBy(deck => deck.Slot)];
        return new PutDefenceDeckResponse { UserId = seat.UserId, Slot = request.Slot };
    }

    private static DeleteDefenceDeckResponse Delete(Call call)
    {
        int slot = call.Path<int>(0);
        return new DeleteDefenceDeckResponse { UserId = EmptySlot(HonorSeason.Now(call), slot).UserId, Slot = slot };
    }

    /// <summary>
    /// Deleting from a slot that holds no deck also succeeds, as RemoveAll then removes nothing.
    /// </summary>
    private static Seat EmptySlot(HonorSeason season, int slot)
    {
        Refusal.Unless(season.Phase == HonorPhase.Betting, QvErrorCode.ECL_LEAGUE_DECK_EDIT_TIME_OVER);
        Refusal.Unless(slot is >= 1 and <= Slots, QvErrorCode.EC_INVALID_REQUEST, "There is no such slot.");
        Seat seat = OwnSeat(season);
        seat.Decks.RemoveAll(deck => deck.Slot == slot);
        return seat;
    }

    private static Seat OwnSeat(HonorSeason season) =>
        season.Tournament.Find(season.Call.Player.Id) ?? throw new Refusal(QvErrorCode.ECL_LEAGUE_TOP_HONOR_TOURNAMENT_NOT_A_PARTICIPANT);
}
