using LocalServer.Battles;
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using static LocalServer.League.Honor.HonorBook;

namespace LocalServer.League.Honor;

/// <summary>An attack in the top honor's league.</summary>
internal sealed class HonorBattleFeature : IFeature
{
    public static readonly BattleMode Mode = new(
        GameMode.TopHonorLeague, TransactionReason.TopHonorLeaguePrepare, TransactionReason.TopHonorLeaguePrepare,
        QvErrorCode.ECL_LEAGUE_TOP_HONOR_GET_HERO_FAIL, QvErrorCode.ECL_LEAGUE_NO_REMAIN_FREE_CHALLENGE);

    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.TopHonorLeagueAttackDeck, Limits);
        routes.Map(LeagueApi.TopHonorLeaguePrepare, Prepare);
        routes.Map(LeagueApi.TopHonorLeagueFinish, Finish);
    }

    private static TopHonorLeagueAttackerDecksResponse Limits(Call call)
    {
        HonorSeason season = HonorSeason.Now(call);
        return new TopHonorLeagueAttackerDecksResponse { UsedHeroes = season.League.UsedHeroesOf(call.Player.Id), BanHeroMetaId = season.Bans };
    }

    private static TopHonorLeagueBattlePrepareResponse Prepare(Call call, TopHonorLeagueBattlePrepareRequest request)
    {
        HonorSeason season = HonorSeason.Now(call);
        Begin(season, request);
        return new TopHonorLeagueBattlePrepareResponse { Opponent = HonorLeagueFeature.OpponentOf(season, request.OpponentUserId) };
    }

    private static void Begin(HonorSeason season, TopHonorLeagueBattlePrepareRequest request)
    {
        (Call call, HonorLeague league) = (season.Call, season.League);
        Entrant entrant = HonorLeagueFeature.Attacker(season);
        bool isFought = league.AttacksOf(entrant.UserId).Any(bout => bout.DefenderId == request.OpponentUserId);
        Refusal.If(isFought || entrant.Offers?.Contains(request.OpponentUserId) != true, QvErrorCode.ECL_LEAGUE_OPPONENT_NOT_FOUND);

        Battle battle = Mode.Of(call.Player);
        Troop troop = season.Admit(battle, request.AttackDeck, request.HeroMetaIds);
        Refusal.If(league.UsedHeroesOf(entrant.UserId).Intersect(troop.SlotIds).Any(), QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_ALREADY_USED_HERO);
        TopHonorData rules = call.Tables.TopHonorRepository.GetOrThrow(TopHonorType.TopHonorLeague);
        battle.Begin(season.Number, HonorSeason.LineupOf(request.AttackDeck), request.HeroMetaIds, Goods.Currency(rules.CostId, rules.CostValue));
        league.Attack(entrant.UserId, troop, request.OpponentUserId, call.NowMs);
    }

    /// <summary>A report of an attack that cannot be won any more hears what was counted.</summary>
    private static TopHonorLeagueBattleFinishResponse Finish(Call call, TopHonorLeagueBattleFinishRequest request)
    {
        HonorSeason season = HonorSeason.Now(call);
        Bout? bout = season.League.AttacksOf(call.Player.Id).FirstOrDefault(attack => attack.DefenderId == request.OpponentUserId);
        Refusal.If(season.Phase != HonorPhase.League && bout?.IsWon == null, QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_INVALID_BATTLE_TIME);
        Refusal.If(bout == null, QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_PREPARATION_NOT_EXIST);
        if (season.League.MayStillBeWon(bout))
        {
            BattleTicket ticket = Mode.Of(call.Player).Open(season.Number);
            if (request.Win) BattleLog.CheckWin(request.InGameVerificationLog, ticket, TroopLimits.HealthOfHeroes(call.Tables, season.League.DefenceOf(call.People.Get(bout.DefenderId)).Heroes), call.NowMs);
            bout.IsWon = ticket.IsWon = request.Win;
        }

        return new TopHonorLeagueBattleFinishResponse { Win = bout.IsWon == true, Point = season.League.GainOf(call.Player.Id, bout) };
    }
}
