using LocalServer.Inventory;
using LocalServer.Store;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Guild.Attendance;

/// <summary>Turns the page of the daily puzzle, and knows what a score earns.</summary>
internal static class AttendanceDays
{
    /// <summary>Today's puzzle. What an earlier one has earned and nobody fetched is mailed first.</summary>
    public static AttendanceDay Today(Player player)
    {
        Call call = player.Call;
        AttendanceDay day = player.State<AttendanceDay>();
        if (day.Day >= call.Today) return day;

        if (!day.IsRewarded && RewardOf(call.Tables, day.BlockCount) is { Count: > 0 } earned)
        {
            player.Mail.Send(GuildMails.UnfinishedAttendance, earned);
            (day.Mailed, day.MailedAt, day.HasSeenMailed) = (earned, call.NowMs, false);
        }

        day.Day = call.Today;

        // With 0 each board would make a seed of its own.
        day.Seed = (uint)call.Dice.Below(uint.MaxValue) + 1;
        day.Steps = [];
        (day.Moves, day.MovesLeft, day.BlockCount, day.IsRewarded) = (0, 0, 0, false);
        return day;
    }

    public static int MovesOf(Player player) =>
        player.Call.Tables.ConstantRepository.GetInt(ConstantKeys.GuildAttendanceDefaultCount)
        + SeasonPass.AddOn(player, SeasonPassAddFuntionType.GuildAttendanceMoveAdd);

    public static IEnumerable<GuildAttendanceData> StepsReached(MetaTableService tables, int blockCount) =>
        tables.GuildAttendanceRepository.GetValues().Where(step => step.BlockCount <= blockCount);

    public static List<Goods> RewardOf(MetaTableService tables, int blockCount) =>
        Goods.Sorted(tables, StepsReached(tables, blockCount).SelectMany(step => Goods.OfReward(tables, step.RewardId)));
}
