using LocalServer.Inventory;
using LocalServer.Missions;
using QvApiModels.Attendance;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Tables;

namespace LocalServer.Events;

/// <summary>The monthly calendar: one reward for each day on which the player came. Its records have their times in seconds.</summary>
internal sealed class AttendanceFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HelperApi.AttendanceInfo, Describe);
        routes.Map(HelperApi.AttendanceRewardRecv, Receive);
    }

    public static AttendanceState Attend(Player player)
    {
        AttendanceState state = player.State<AttendanceState>();
        long now = player.Call.NowMs;
        if (Calendar.MonthOf(state.AttendedAt) < Calendar.MonthOf(now))
        {
            MailLeftovers(player, state);
            (state.Days, state.Taken) = (0, []);
        }

        if (Calendar.DayOf(state.AttendedAt) < player.Call.Today) (state.Days, state.AttendedAt) = (state.Days + 1, now);
        return state;
    }

    private static void MailLeftovers(Player player, AttendanceState state)
    {
        if (FindPage(player.Call, state.AttendedAt) is not { } page) return;
        IEnumerable<Goods> leftovers = player.Call.Tables.EventMonthlyAttendanceRewardRepository.GetRewardGroupDatas(page.RewardGroupNum)
            .Where(day => day.Day <= state.Days && !state.Taken.Contains(day.Id))
            .SelectMany(day => Goods.OfReward(player.Call.Tables, day.RewardId));
        player.Mail.SendUnlessEmpty(MissionMails.EventLeftovers, [.. leftovers]);
    }

    private static AttendanceInfoResponse Describe(Call call)
    {
        AttendanceState state = Attend(call.Player);
        EventMonthlyAttendanceData page = PageOf(call);
        return new AttendanceInfoResponse
        {
            CurrentTime = call.NowMs / Calendar.Second,
            AttendanceId = page.Id,
            AttendanceCnt = Math.Min(state.Days, call.Tables.EventMonthlyAttendanceRewardRepository.GetRewardGroupDatas(page.RewardGroupNum).Count),
            AttendanceRewardIds = [.. state.Taken],
            AttendanceTime = state.AttendedAt / Calendar.Second,
            AttendanceExpireTime = Period.OfMonth(Calendar.MonthOf(call.NowMs)).End / Calendar.Second,
        };
    }

    private static AttendanceRewardRecvResponse Receive(Call call, AttendanceRewardRecvRequest request)
    {
        Refusal.If(request.RecvIds is not { Count: > 0 }, QvErrorCode.ECA_ATTENDANCE_RECV_REWARD_NOT_FOUND_DATA);
        AttendanceState state = Attend(call.Player);
        int group = PageOf(call).RewardGroupNum;

        var goods = new List<Goods>();
        foreach (int id in request.RecvIds)
        {
            EventMonthlyAttendanceRewardData? day = call.Tables.EventMonthlyAttendanceRewardRepository.Get(id);
            Refusal.If(day == null || day.RewardGroupNum != group, QvErrorCode.ECA_ATTENDANCE_REWARD_NOT_FOUND_DATA);
            Refusal.If(day.Day > state.Days, QvErrorCode.ECA_ATTENDANCE_INVALID_ATTENDANCE_CNT);
            Refusal.If(state.Taken.Contains(id), QvErrorCode.ECA_ATTENDANCE_INVALID_RECV_REWARD_ID);
            state.Taken.Add(id);
            goods.AddRange(Goods.OfReward(call.Tables, day.RewardId));
        }

        AttendanceInfoResponse now = Describe(call);
        return new AttendanceRewardRecvResponse
        {
            CurrentTime = now.CurrentTime,
            AttendanceId = now.AttendanceId,
            AttendanceCnt = now.AttendanceCnt,
            AttendanceRewardIds = now.AttendanceRewardIds,
            AttendanceTime = now.AttendanceTime,
            AttendanceExpireTime = now.AttendanceExpireTime,
            RewardItems = call.Player.Grant(TransactionReason.AttendanceReward, goods).All,
        };
    }

    /// <summary>A page made for this very year goes before the one that comes every year, whose year is 0.</summary>
    private static EventMonthlyAttendanceData? FindPage(Call call, long time)
    {
        DateTime day = Calendar.DateOf(time);
        return call.Tables.EventMonthlyAttendanceRepository.GetValues()
            .Where(row => row.Month == day.Month && (row.Year == 0 || row.Year == day.Year))
            .MaxBy(row => row.Year);
    }

    private static EventMonthlyAttendanceData PageOf(Call call) => FindPage(call, call.NowMs) ?? throw new Refusal(QvErrorCode.ECA_ATTENDANCE_NOT_FOUND_DATA);
}
