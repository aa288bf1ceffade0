using LocalServer.Guild;
using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.League.TopHonor;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using static LocalServer.League.Honor.HonorBook;

namespace LocalServer.League.Honor;

/// <summary>The screens of the top honor's league: opponents and their renewal, the ranking and the player's battles.</summary>
internal sealed class HonorLeagueFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.TopHonorLeague, Overview);
        routes.Map(LeagueApi.TopHonorLeagueSearchOpponent, Renew);
        routes.Map(LeagueApi.TopHonorRank, Ranks);
        routes.Map(LeagueApi.TopHonorLeagueHistory, History);
    }

    /// <summary>The calling player, while attacks may begin.</summary>
    public static Entrant Attacker(HonorSeason season)
    {
        Refusal.If(season.Phase != HonorPhase.League || season.IsTooLateToBegin, QvErrorCode.ECL_LEAGUE_TOP_HONOR_INVALID_LEAGUE_LEAGUE_TIME);
        return season.League.Find(season.Call.Player.Id) ?? throw new Refusal(QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_DECK_NOT_FOUND);
    }

    public static TopHonorLeagueOpponent OpponentOf(HonorSeason season, long userId)
    {
        (Call call, HonorLeague league) = (season.Call, season.League);
        Person person = call.People.Get(userId);
        Troop defence = league.DefenceOf(person);
        Bout? fought = league.AttacksOf(call.Player.Id).FirstOrDefault(bout => bout.DefenderId == userId);
        return new TopHonorLeagueOpponent
        {
            UserId = userId,
            Nickname = person.Nickname,
            ThumbnailMetaId = person.Account.ThumbnailId,
            FrameMetaId = person.Account.FrameId,
            Point = league.PointsOf(userId),
            Rank = league.Ranking.OrderOf(userId),
            Heroes = defence.Heroes,
            FateLvIds = [.. person.FateLevels],
            Attack = fought == null,
            ResultPoint = fought == null ? 0 : league.GainOf(call.Player.Id, fought),
            Power = defence.Power,
        };
    }

    private static TopHonorLeagueResponse Overview(Call call)
    {
        HonorSeason season = Begun(call);
        HonorLeague league = season.League;
        var answer = new TopHonorLeagueResponse { TotalUser = league.Ranking.Count, RewardGroupId = season.Constant(ConstantKeys.TopHonorRewardGroupId) };
        if (league.Find(call.Player.Id) is not { } entrant) return answer;

        entrant.Offers ??= league.DrawOffers(call.Player);
        answer.Point = league.PointsOf(entrant.UserId);
        answer.Rank = league.Ranking.OrderOf(entrant.UserId);
        answer.Opponents = entrant.Offers.ConvertAll(userId => OpponentOf(season, userId));
        answer.RenewCount = entrant.Renewals;
        return answer;
    }

    /// <summary>It has no transaction id: the number of the renewal tells a retry, which costs nothing and hears the last answer.</summary>
    private static SearchLeagueOpponentResponse Renew(Call call, TopHonorLeagueSearchOpponentRequest request)
    {
        HonorSeason season = HonorSeason.Now(call);
        Entrant entrant = Attacker(season);
        if (request.RenewCount == entrant.Renewals + 1)
        {
            TopHonorData contest = call.Tables.TopHonorRepository.GetOrThrow(TopHonorType.TopHonorLeague);
            Price price = Logics.Prices.GetHonorRenewal(contest, entrant.Renewals++);
            entrant.RenewalPrice = call.Player.Pay(TransactionReason.TopHonorLeagueOpponentSearch, Goods.Of(price));
            entrant.Offers = season.League.DrawOffers(call.Player);
        }

        Refusal.Unless(request.RenewCount > 0 && request.RenewCount == entrant.Renewals, QvErrorCode.EC_INVALID_REQUEST, "That is not the next renewal.");
        return new SearchLeagueOpponentResponse
        {
            Opponents = entrant.Offers!.ConvertAll(userId => OpponentOf(season, userId)),
            Consumes = entrant.RenewalPrice,
            RenewCount = entrant.Renewals,
            RewardGroupId = season.Constant(ConstantKeys.TopHonorRewardGroupId),
        };
    }

    private static TopHonorLeagueRankResponse Ranks(Call call)
    {
        HonorSeason season = Begun(call);
        int own = season.League.Ranking.OrderOf(call.Player.Id);
        return new TopHonorLeagueRankResponse
        {
            UserRank = RowOf(call, call.Player.Id, own, own == 0 ? 0 : season.League.PointsOf(call.Player.Id)),
            RankingList = [.. season.League.Ranking.Top().Select(entry => RowOf(call, entry.UserId, entry.Order, entry.Score))],
            RewardGroupId = season.Constant(ConstantKeys.TopHonorRewardGroupId),
        };
    }

    private static TopHonorRankingList RowOf(Call call, long userId, int order, long points)
    {
        Account account = call.People.Get(userId).Account;
        Lodge? guild = Lodges.OfUser(call, userId);
        return new TopHonorRankingList(userId, order, points)
        {
            Level = account.Level,
            NickName = account.Nickname,
            ThumbnailMetaId = account.ThumbnailId,
            FrameMetaId = account.FrameId,
            HasGuild = guild != null,
            GuildName = guild?.Name ?? "",
            GuildMarkId = guild?.MarkId ?? 0,
        };
    }

    private static TopHonorLeagueRecordResponse History(Call call)
    {
        HonorLeague league = Begun(call).League;
        return new TopHonorLeagueRecordResponse
        {
            TopHonorLeagueRecords = [.. league.BoutsOf(call.Player.Id).Reverse().OrderByDescending(bout => bout.At).Select(bout => RecordOf(call, league, bout))],
        };
    }

    private static TopHonorLeagueRecord RecordOf(Call call, HonorLeague league, Bout bout)
    {
        bool isAttack = bout.AttackerId == call.Player.Id;
        Account own = call.Player.Account, other = call.People.Get(isAttack ? bout.DefenderId : bout.AttackerId).Account;
        return new TopHonorLeagueRecord
        {
            Attack = isAttack,
            Victory = isAttack == (bout.IsWon == true),
            OpponentNickname = other.Nickname,
            OpponentPower = isAttack ? bout.DefencePower : bout.AttackPower,
            OpponentThumbnailMetaId = other.ThumbnailId,
            OpponentFrameMetaId = other.FrameId,
            PlayerNickname = own.Nickname,
            PlayerPower = isAttack ? bout.AttackPower : bout.DefencePower,
            PlayerThumbnailMetaId = own.ThumbnailId,
            PlayerFrameMetaId = own.FrameId,
            ResultPoint = league.GainOf(call.Player.Id, bout),
        };
    }

    private static HonorSeason Begun(Call call)
    {
        HonorSeason season = HonorSeason.Now(call);
        Refusal.If(season.Phase < HonorPhase.League, QvErrorCode.ECL_LEAGUE_TOP_HONOR_INVALID_LEAGUE_LEAGUE_TIME);
        return season;
    }
}
