using LocalServer.Battles;
using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.League;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using LeagueType = QvApiModels.League.LeagueType;

namespace LocalServer.League.Tiers;

/// <summary>A match of the league from the choice of the opponent to its result.</summary>
internal sealed class LeagueBattleFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetMatchedInfo, Matched).Needs(ContentsType.LeagueWar);
        routes.Map(LeagueApi.MatchMake, MatchAgain).Needs(ContentsType.LeagueWar);
        routes.Map(LeagueApi.LeaguePrepare, Prepare).Needs(ContentsType.LeagueWar);
        routes.Map(LeagueApi.LeagueResult, Result);
    }

    private static MatchedInfoResponse Matched(Call call)
    {
        Contender contender = Contender.Today(call.Player);
        contender.Offer();
        return new MatchedInfoResponse { Opponents = OpenOpponents(call, contender) };
    }

    /// <summary>Another opponent for a fee. The master league's series stands as it was drawn.</summary>
    private static MatchMakeResponse MatchAgain(Call call, MatchMakeRequest _)
    {
        Contender contender = ReadyToFight(call);
        List<RewardItem> paid = [];
        if (contender.Career.Tier != LeagueType.MASTER && contender.Career.Matches.Exists(match => match.IsOpen))
        {
            paid = call.Player.Pay(TransactionReason.LeagueOpponentRenew, Goods.Currency(contender.Rules.RenewCostId, contender.Rules.RenewCostValue));
            contender.DrawAnew();
        }

        contender.Offer();
        return new MatchMakeResponse { Opponents = OpenOpponents(call, contender), Consumes = paid };
    }

    /// <summary>When midnight has taken away the opponent whom the player chose, the answer names the new day's.</summary>
    private static ChallengeResponse Prepare(Call call, LeaguePrepareRequest request)
    {
        Contender contender = ReadyToFight(call);
        LeagueCareer career = contender.Career;
        Refusal.If(request.OpponentId < 1 || request.OpponentId > career.LastMatchId, QvErrorCode.ECL_LEAGUE_OPPONENT_NOT_FOUND);
        LeagueMatch match = contender.NextMatch();
        Goods entry = request.UseCurrency && contender.Challenges == 0 ? BuyChallenge(call, contender) : contender.Battle.Entry(1);
        contender.Battle.Begin(match.Id, LeagueLobbyFeature.LineupOf(request.Deck), request.HeroMetaIds, entry);
        match.Result = MatchResult.ENTER;

        // An earlier version rested sooner on Sundays. Whoever has wins but no fight to settle was paid by it for this season.
        career.HasFought |= career.SeasonWins == 0;
        call.Player.Did(QuestObject.LeagueWarParticipation);
        return new ChallengeResponse { Opponents = LeagueLobbyFeature.OpponentsOf(call, career.Matches), OpponentId = match.Id };
    }

    /// <summary>The client sends a result until it is taken, under new transaction ids too: a repeat hears what came of the first.</summary>
    private static ChallengeResultResponse Result(Call call, LeagueResultRequest request)
    {
        Contender contender = Contender.InBattle(call.Player);
        if (contender.Running is { } match && match.Id == request.OpponentId)
        {
            if (request.HasWin) BattleLog.CheckWin(request.InGameVerificationLog, contender.Battle.Open(match.Id), TroopLimits.HealthOfHeroes(call.Tables, match.Heroes), call.NowMs);
            contender.Conclude(match, request.HasWin);
        }

        ChallengeResultResponse? result = contender.Career.EndedResult;
        Refusal.If(result == null || contender.Career.EndedMatchId != request.OpponentId, QvErrorCode.ECL_LEAGUE_NEED_CHALLENGE, "No such battle was begun.");
        result.TransactionId = request.TransactionId;
        return result;
    }

    private static Contender ReadyToFight(Call call)
    {
        Refusal.If(LeagueWeek.IsResting(call), QvErrorCode.ECL_LEAGUE_NO_RUNNING_SEASON);
        Contender contender = Contender.Today(call.Player);
        Refusal.If(contender.Running != null, QvErrorCode.ECL_LEAGUE_UPDATE_RESULT_FIRST);
        Refusal.If(contender.Career.IsPromoted, QvErrorCode.ECL_LEAGUE_NO_REMAIN_FREE_CHALLENGE, "The next league begins tomorrow.");
        return contender;
    }

    /// <summary>The deck setup shows the first of the list, so those who were fought are left out.</summary>
    private static List<Opponent> OpenOpponents(Call call, Contender contender) =>
        LeagueLobbyFeature.OpponentsOf(call, contender.Career.Matches.Where(match => match.IsOpen));

    private static Goods BuyChallenge(Call call, Contender contender)
    {
        Price price = Logics.Prices.GetLeagueChallenge(call.Tables.LeagueWarAddChanceRepository, contender.Rules, contender.Career.BoughtChallenges++)
            ?? throw new Refusal(QvErrorCode.ECL_LEAGUE_NO_REMAIN_FREE_CHALLENGE);
        return Goods.Of(price);
    }
}
