/*
 * Answers league requests built on the careers' win totals: the ranking with the caller's own
 * record, the goals that somebody has reached first, and the reward for such a goal. Map ties the
 * handlers to their routes, and also adds a line to player profiles and drops the career of an
 * erased player. The goals are handled by a Milestones object that MilestonesOf builds anew for
 * each use, and NoteWins is the entry for code that has just counted a win. Made-up players enter
 * both the ranking and the goals through Careers.MadeUpWins, so both draw on the same totals for
 * them.
 */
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
    public void Map(Routes routes)
    {
        routes.Map(LeagueApi.GetRankingUsers, Ranks);
        routes.Map(LeagueApi.GetFirstAchievedWin, ListGoals);
        routes.Map(LeagueApi.ReceiveFirstAchievedWinReward, RewardGoal);
        routes.ProfileRecords.Add(WriteRecord);
        // The ranking walks the stored careers, so the career has to go with its player, or an
        // erased id would still hold a place.
        routes.OnErased.Add(player => player.Call.Remove<LeagueCareer>(player.Id));
    }

    /// <summary>
    /// A goal matches only when the total equals its number, so this must be called for each new
    /// total. A jump from 9 wins to 11 would pass over a goal at 10.
    /// </summary>
    public static void NoteWins(Player player, int totalWins) => MilestonesOf(player.Call).Note(player, goal => goal.RankingObjectValue == totalWins);

    private static RankingResponse Ranks(Call call)
    {
        // Real careers go in by the time of their last win, earliest first. The pairs carry only
        // id and wins, so this order is all that the ranking gets to know of the time. Made-up
        // players are not listed but given as a function from place to wins.
        var ranking = new Ranking(
            call,
            call.Every<LeagueCareer>().OrderBy(real => real.State.LastWinAt).Select(real => (real.Id, (long)real.State.TotalWins)),
            place => Careers.MadeUpWins(call, place));
        LeagueCareer own = Careers.Of(call, call.Player.Id);
        return new RankingResponse
        {
            RankingUsers = [.. ranking.TopAnd(call.Player.Id).Select(entry => RowOf(call.People.Get(entry.UserId), entry.Order, (int)entry.Score))],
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
            .. from reached in MilestonesOf(call).Reached
               let first = reached.First
               select new FirstAchieved
               {
                   // The nickname is taken from the reached entry itself, while the frame and the
                   // thumbnail are read from the person's account.
                   FirstAchievedDataId = reached.Goal.Id,
                   UserId = first.UserId,
                   Nickname = reached.Nickname,
                   FrameMetaId = first.Account.FrameId,
                   ThumbnailMetaId = first.Account.ThumbnailId,
               },
        ],
        RewardedFirstAchievedDataIds = [.. MilestonesOf(call).Rewarded.Select(goal => goal.Id)],
    };

    private static FirstAchievedRewardReceiveResponse RewardGoal(Call call, FirstAchievedRewardReceiveRequest request)
    {
        // The id comes from the client and is looked up only among the league's win goals. Any
        // other id yields null and is refused on the next line, so the goal can be used without a
        // check from there on.
        RankingFirstAchievedData? goal = call.Tables.RankingFirstAchievedRepository.FirstWinLeagueDic.GetValueOrDefault(request.FirstAchievedDataId);
        Refusal.If(goal == null, QvErrorCode.EC_INVALID_REQUEST, "There is no such goal.");
        // Has to be read before the reward is given, because the answer states the experience
        // before and after. With 500 before and an increase of 120, it reports 500 and 620.
        long expBefore = call.Player.Account.Exp;
        Receipt won = MilestonesOf(call).Reward(goal, TransactionReason.LeagueFirstAchievedWinReward,
            QvErrorCode.EC_INVALID_REQUEST, QvErrorCode.ECL_LEAGUE_TOURNAMENT_REWARD_ALREADY_GET);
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

    /// <summary>
    /// The keenest made-up player stands for all of them: if their wins cover the goal, they are
    /// offered as its first achiever, otherwise null. With 40 wins they answer for a goal of 30 but
    /// not for one of 50.
    /// </summary>
    private static Milestones MilestonesOf(Call call) =>
        new(call, RankingObjectType.LeagueWarWin, goal => Careers.MadeUpWins(call, Careers.Keenest) >= goal.RankingObjectValue ? call.People.MadeUp(Careers.Keenest) : null);

    /// <summary>The best tier ever, and all wins.</summary>
    private static void WriteRecord(Call call, Person person, Dictionary<UserLogType, UserLog> records)
    {
        // Somebody without a win gets no league line in the profile at all. Appending the current
        // standing to the past seasons brings a running best season into the comparison, and keeps
        // Max from failing on an empty list in a first season. The table's enum counts one higher
        // than the record type, hence the added 1: a best of 2 is written as the name of table
        // value 3.
        LeagueCareer career = Careers.Of(call, person.UserId);
        if (career.TotalWins == 0) return;
        SeasonRecordType best = career.SeasonRecords().Select(record => record.RecordType).Append(career.Standing).Max();
        records[UserLogType.LeagueWar] = new UserLog { StrVal1 = ((TableLeagueType)(best + 1)).ToString(), NumVal1 = career.TotalWins };
    }
}
