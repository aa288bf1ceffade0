using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Mission.MiniGame;
using ConstantKeys = QvMetaTable.Defines.ConstantKeys;
using EventMiniGameFindWayData = QvMetaTable.Tables.EventMiniGameFindWayData;

namespace LocalServer.MiniGame;

/// <summary>One play of the mini-game: its start, and its sealed score. A play that is given up costs none of the day's tries.</summary>
internal sealed class FindWayFeature : IFeature
{
    private const int MostTapsPerSecond = 12;
    private const int PointsPerCombo = 10;

    public void Map(Routes routes)
    {
        routes.Map(MissionApi.GetPrepare, Prepare);
        routes.Map(MissionApi.GetResult, Finish);
    }

    private static FindWayPrepareResponse Prepare(Call call, FindWayPrepareRequest request)
    {
        Contest contest = Contest.Of(call, request.EventType, request.GroupNum);
        long lastEntry = contest.RewardAt - (call.Tables.ConstantRepository.GetInt(ConstantKeys.MiniGameAdmissionRestrictionMinute) * Calendar.Minute);
        Refusal.If(call.NowMs >= lastEntry, QvErrorCode.ECM_MISSION_MINIGAME_INVALID_ENTERANCE_TIME);
        Refusal.If(contest.State.Plays >= contest.Rules.DailyClearCount, QvErrorCode.ECM_MISSION_MINIGAME_OVER_DAILY_CLEAR);
        contest.State.PlayStart = call.NowMs;
        return new FindWayPrepareResponse { PublicKey = ScoreSeal.Of(call).PublicKey };
    }

    private static FindWayResultResponse Finish(Call call, FindWayResultRequest request)
    {
        Contest contest = Contest.Of(call, request.EventType, request.GroupNum);
        if (contest.State.PlayStart is not { } start) throw new Refusal(QvErrorCode.ECM_MISSION_MINIGAME_DUPLICATED_RESULT_REQUEST);
        Refusal.If(call.NowMs >= contest.RewardAt, QvErrorCode.ECM_MISSION_MINIGAME_SCHEDULE_REWARD_TIME_ERROR, "The ranking is closed.");
        long score = ScoreSeal.Of(call).Open(request.RsaPoint, HighestScore(contest.Rules, call.NowMs - start));
        Refusal.If(score % PointsPerCombo != 0, QvErrorCode.ECM_MISSION_MINIGAME_RSA_VALUE_INVALID);

        int rewards = (int)Math.Min(score / contest.Rules.PointPerPlayReward, contest.Rules.MaxPlayRewardCount);
        contest.State.PlayStart = null;
        contest.State.PlayRewards += rewards;
        contest.Record(score, start);
        Receipt receipt = call.Player.GrantReward(TransactionReason.MiniGameFindWayPlay, contest.Rules.PlayRewardId, rewards);
        return receipt.Into(new FindWayResultResponse { MaxPoint = contest.State.Best, PlayRewardCount = contest.State.PlayRewards });
    }

    /// <summary>
    /// One unbroken combo at a speed beyond any hand, with every fever, during which the clock stands still: as far as that goes in this time. Before
    /// the clock has run out there is no result.
    /// </summary>
    private static long HighestScore(EventMiniGameFindWayData rules, long elapsedMs)
    {
        if (elapsedMs < rules.PlayTimeSecond * Calendar.Second) return 0;
        long taps = MostTapsPerSecond * rules.PlayTimeSecond;
        taps += taps / rules.FeverTimeGoal * rules.FeverTimeMinimiValue;
        taps = Math.Min(taps, MostTapsPerSecond * elapsedMs / Calendar.Second);
        return PointsPerCombo * taps * (taps + 1) / 2;
    }
}
