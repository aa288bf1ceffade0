using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;
using UnAvailableHeroResetList = QvApiModels.League.UnAvailableHeroResetList;

namespace LocalServer.League.Honor;

/// <summary>Applying for a season with a defence, and the heroes that a season keeps from being reset.</summary>
internal sealed class HonorEntryFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetTopHonorLeaguePrepareInfo, Info);
        routes.Map(LeagueApi.GetTopHonorLeaguePrepareDeckInfo, call => Application(HonorSeason.Now(call)));
        routes.Map(LeagueApi.TopHonorPrepare, Apply).Needs(ContentsType.LeagueWar);
        routes.Map(LeagueApi.TopHonorLeagueDefenceDeck, Defence);
        routes.Map(LeagueApi.UnAvailableHeroResetList, call => new UnAvailableHeroResetList { DefenderHeroIds = BusyHeroes(call.Player) });
        routes.HeroResetVetoes.Add((player, slotId) => BusyHeroes(player).Contains(slotId) ? QvErrorCode.ECH_HERO_RESET_FAIL_TOP_HONOR_USED : 0);
    }

    private static TopHonorPrepareInfoResponse Info(Call call)
    {
        HonorSeason season = HonorSeason.Now(call);
        Deck? defence = season.League.Find(call.Player.Id)?.Defence;
        return new TopHonorPrepareInfoResponse { Season = season.Number, Participate = defence != null, DefDeck = defence, BanHeroMetaId = season.Bans };
    }

    private static TopHonorLeaguePrepareResponse Application(HonorSeason season)
    {
        Deck? defence = season.League.Find(season.Call.Player.Id)?.Defence;
        return new TopHonorLeaguePrepareResponse { Season = season.Number, Participate = defence != null, DefDeck = defence };
    }

    private static TopHonorLeaguePrepareResponse Apply(Call call, TopHonorLeaguePrepareRequest request)
    {
        HonorSeason season = HonorSeason.Now(call);
        Refusal.Unless(season.Phase == HonorPhase.Prepare, QvErrorCode.ECL_LEAGUE_TOP_HONOR_INVALID_LEAGUE_PREPARE_TIME);
        season.Admit(HonorBattleFeature.Mode.Of(call.Player), request.DefenceDeck, request.HeroMetaIds);
        HonorBook.Entrant? entrant = season.League.Find(call.Player.Id);
        if (entrant == null) season.Book.Entrants.Add(entrant = new HonorBook.Entrant { UserId = call.Player.Id });
        entrant.Defence = request.DefenceDeck!;
        HonorPrizes.Follow(call.Player, season);
        return Application(season);
    }

    private static TopHonorLeagueDefenceDeckResponse Defence(Call call)
    {
        HonorLeague league = HonorSeason.Now(call).League;
        Refusal.If(league.Find(call.Player.Id) == null, QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_DECK_NOT_FOUND);
        return new TopHonorLeagueDefenceDeckResponse { Heroes = league.DefenceOf(Population.Of(call.Player)).Heroes, FateIds = [.. call.Player.Heroes.FateLevels] };
    }

    /// <summary>Else one set of levels could attack, be reset, and attack again in other heroes.</summary>
    private static List<long> BusyHeroes(Player player)
    {
        HonorSeason season = HonorSeason.Now(player.Call);
        if (season.League.Find(player.Id) is not { } entrant) return [];
        if (season.Phase == HonorPhase.League) return [.. entrant.Defence.HeroIds!.Where(id => id != 0).Union(season.League.UsedHeroesOf(player.Id))];
        return season.Tournament.Fighting(player.Id) is { } seat ? [.. seat.Decks.SelectMany(deck => deck.HeroIds).Union(seat.UsedHeroes())] : [];
    }
}
