using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.League;
using QvApiModels.Member;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using TableLeagueType = QvMetaTable.Defines.LeagueType;

namespace LocalServer.League.Tiers;

/// <summary>Who has won the most in the league. When the first player in the world reaches a listed number, everybody may fetch a reward.</summary>
internal sealed class LeagueRankingFeature : IFeature
{
    private const int ListLength = 100;

    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetRankingUsers, Ranks);
        routes.Map(LeagueApi.GetFirstAchievedWin, ListGoals);
        routes.Map(LeagueApi.ReceiveFirstAchievedWinReward, RewardGoal);
        routes.ProfileRecords.Add(WriteRecord);
        routes.OnErased.Add(player => player.Call.Remove<LeagueCareer>(player.Id));
    }

    public static void NoteWins(Player player, int totalWins)
    {
        Call call = player.Call;
        if (call.Tables.RankingFirstAchievedRepository.FirstWinLeague4CountDic.TryGetValue(totalWins, out RankingFirstAchievedData? goal) && FirstToReach(call, goal) == null)
            call.World<LeaguePioneers>().UserByGoal[goal.Id] = player.Id;
    }

    /// <summary>The best, and behind them the player's own row, whose place the client has no other way to learn.</summary>
    private static RankingResponse Ranks(Call call)
    {
        var ranking = new Ranking(
            call.Every<LeagueCareer>().OrderBy(real => real.State.LastWinAt).Select(real => (real.Id, (long)real.State.TotalWins)),
            place => Careers.MadeUpWins(call, place));
        LeagueCareer own = Careers.Of(call, call.Player.Id);
        List<RankingUser> rows = [.. ranking.Top(ListLength).Select(entry => RowOf(call.People.Get(entry.UserId), entry.Order, (int)entry.Score))];
        if (ranking.OrderOf(call.Player.Id) is > ListLength and int order) rows.Add(RowOf(Population.Of(call.Player), order, own.TotalWins));
        return new RankingResponse
        {
            RankingUsers = rows,
            MyLeagueRecord = new LeagueRecord { UserId = call.Player.Id, AccWinCount = own.TotalWins, SeasonRecords = own.SeasonRecords() },
        };
    }

    private static RankingUser RowOf(Person person, int order, int wins) => new()
    {
        Order = order,
        WinCount = wins,
        UserId = person.UserId,
        Nickname = person.Nickname,
        ThumbnailMetaId = person.Account.ThumbnailId,
        FrameMetaId = person.Account.FrameId,
        FlagMetaId = person.Account.FlagId,
        TitleMetaId = person.Account.TitleId,
    };

    private static FirstAchievedResponse ListGoals(Call call) => new()
    {
        FirstAchievedList =
        [
            .. from goal in call.Tables.RankingFirstAchievedRepository.FirstWinLeagueDic.Values
               orderby goal.Id
               let first = FirstToReach(call, goal)
               where first != null
               select new FirstAchieved
               {
                   FirstAchievedDataId = goal.Id,
                   UserId = first.UserId,
                   Nickname = first.Nickname,
                   FrameMetaId = first.Account.FrameId,
                   ThumbnailMetaId = first.Account.ThumbnailId,
               },
        ],
        RewardedFirstAchievedDataIds = Careers.Of(call, call.Player.Id).RewardedGoals,
    };

    private static FirstAchievedRewardReceiveResponse RewardGoal(Call call, FirstAchievedRewardReceiveRequest request)
    {
        RankingFirstAchievedData? goal = call.Tables.RankingFirstAchievedRepository.FirstWinLeagueDic.GetValueOrDefault(request.FirstAchievedDataId);
        Refusal.If(goal == null || FirstToReach(call, goal) == null, QvErrorCode.EC_INVALID_REQUEST, "Nobody has reached such a goal.");
        List<int> rewarded = call.Player.State<LeagueCareer>().RewardedGoals;
        Refusal.If(rewarded.Contains(goal.Id), QvErrorCode.ECL_LEAGUE_TOURNAMENT_REWARD_ALREADY_GET);
        rewarded.Add(goal.Id);
        long expBefore = call.Player.Account.Exp;
        Receipt won = call.Player.GrantReward(TransactionReason.LeagueFirstAchievedWinReward, goal.RewardId);
        return new FirstAchievedRewardReceiveResponse
        {
            FirstAchievedDataId = goal.Id,
            RewardAcquires = won.Acquires,
            LevelUpAcquires = won.LevelUpAcquires,
            ApCapacities = won.LevelUpItemCapacities,
            ExpChanged = new ExpAccess
            {
                PrevAmount = expBefore,
                CurrentAmount = expBefore + won.ExpReward.IncreaseAmount,
                RemainAmount = won.ExpReward.RemainAmount,
                PrevLevel = won.ExpReward.PrevLevel,
                CurrentLevel = won.ExpReward.CurrentLevel,
            },
        };
    }

    private static Person? FirstToReach(Call call, RankingFirstAchievedData goal)
    {
        if (call.World<LeaguePioneers>().UserByGoal.TryGetValue(goal.Id, out long userId)) return call.People.Get(userId);
        return Careers.MadeUpWins(call, place: 0) >= goal.RankingObjectValue ? call.People.MadeUp(0) : null;
    }

    /// <summary>The best tier ever, and all wins.</summary>
    private static void WriteRecord(Call call, Person person, Dictionary<UserLogType, UserLog> records)
    {
        LeagueCareer career = Careers.Of(call, person.UserId);
        if (career.TotalWins == 0) return;
        SeasonRecordType best = career.SeasonRecords().Select(record => record.RecordType).Append(career.Standing).Max();
        records[UserLogType.LeagueWar] = new UserLog { StrVal1 = ((TableLeagueType)(best + 1)).ToString(), NumVal1 = career.TotalWins };
    }

    /// <summary>The real players who reached a goal before anybody else, made-up players included.</summary>
    private sealed class LeaguePioneers
    {
        public Dictionary<int, long> UserByGoal { get; set; } = [];
    }
}
