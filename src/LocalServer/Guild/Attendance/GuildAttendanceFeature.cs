using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.InGameVerifier;
using QvApiModels.Inventory.Private;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Guild.Attendance;

/// <summary>
/// The guild's daily puzzle. Every report is played again from the seed, and a move that was reported stays made.
/// Only opening the board or the lobby starts a new day, so that midnight does not take the board from under a player's finger.
/// </summary>
internal sealed class GuildAttendanceFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.GetAttendanceSeed, Open);
        routes.Map(GuildApi.MarkAttendanceStep, Mark);
        routes.Map(GuildApi.GetAttendanceReward, Reward);
        routes.Map(GuildApi.GetAttendanceRewardLog, Log);
        routes.Map(GuildApi.ReadAttendanceRewardLog, ReadLog);
        routes.OnPostboxOpened.Add(MailWhatIsDue);
    }

    private static AttendanceSeedResponse Open(Call call)
    {
        Lodges.Own(call);
        AttendanceDay day = AttendanceDays.Today(call.Player);
        int granted = day.IsRewarded ? 0 : Math.Max(0, AttendanceDays.MovesOf(call.Player) - day.Moves);
        day.Moves += granted;
        day.MovesLeft += granted;

        // The client replays the steps, so it wants the moves of the day's start here, not the rest.
        return new AttendanceSeedResponse { Seed = day.Seed, Steps = day.Steps, BlockCount = day.BlockCount, RemainCount = day.Moves };
    }

    private static AttendanceStepResponse Mark(Call call, AttendanceStepRequest request)
    {
        Lodges.Own(call);
        AttendanceDay day = call.Player.State<AttendanceDay>();
        Refusal.If(day.Moves == 0 || request.Log?.Seed != day.Seed, QvErrorCode.ECG_GUILD_ATTENDANCE_NOT_EXIST);
        List<InGameStep> steps = request.Log.Steps ?? [];
        bool goesOn = steps.TrueForAll(step => step != null) && steps.Zip(day.Steps).All(pair => IsSame(pair.First, pair.Second));
        Refusal.Unless(goesOn, QvErrorCode.ECG_GUILD_ATTENDACE_BLOCK_COUNT_MISMATCH, "A move that was made has been changed.");

        // A log that brings nothing new is a repeat, or was overtaken by a later one.
        if (steps.Count > day.Steps.Count)
        {
            Refusal.If(day.IsRewarded, QvErrorCode.ECG_GUILD_ATTENDANCE_ALREADY_REWARDED);
            Result replay = new GuildAttendanceVerifier().VerifyAndGetResult(day.Seed, day.Moves, steps, request.Log.BlockDestroyCount);
            Refusal.If(replay.HasError, QvErrorCode.ECG_GUILD_ATTENDACE_BLOCK_COUNT_MISMATCH, $"The replay says {replay.ErrorCode}.");
            (day.Steps, day.BlockCount, day.MovesLeft) = (steps, replay.DestroyBlocks, replay.RemainCount);
        }

        return new AttendanceStepResponse { Steps = day.Steps, BlockCount = day.BlockCount, RemainCount = day.MovesLeft };
    }

    private static bool IsSame(InGameStep one, InGameStep other) =>
        (one.CommandType, one.Value1, one.Value2, one.Value3) == (other.CommandType, other.Value1, other.Value2, other.Value3);

    private static AttendanceRewardResponse Reward(Call call, AttendanceRewardRequest request)
    {
        Lodge guild = Lodges.Own(call);
        AttendanceDay day = call.Player.State<AttendanceDay>();
        Refusal.If(day.Moves == 0, QvErrorCode.ECG_GUILD_ATTENDANCE_NOT_EXIST);
        Refusal.If(day.IsRewarded, QvErrorCode.ECG_GUILD_ATTENDANCE_ALREADY_REWARDED);
        Refusal.If(day.MovesLeft > 0, QvErrorCode.ECG_GUILD_ATTENDANCE_REMAIN_MOVE_COUNT);

        day.IsRewarded = true;
        call.Player.Did(QuestObject.GuildAttendance);
        if (AttendanceDays.StepsReached(call.Tables, day.BlockCount).Any(step => step.IsSystemMessage))
            GuildChat.Jackpot(call, guild, call.Player.Id, day.BlockCount);
        return new AttendanceRewardResponse
        {
            TransactionId = request.TransactionId,
            ClearReward = call.Player.Grant(TransactionReason.GuildAttendanceReward, AttendanceDays.RewardOf(call.Tables, day.BlockCount)).All,
        };
    }

    private static AttendanceRewardLogResponse Log(Call call)
    {
        AttendanceDay day = AttendanceDays.Today(call.Player);

        // Whoever has emptied the letter knows of it.
        bool isKnown = day.HasSeenMailed || call.Player.Mail.Waiting(GuildMails.UnfinishedAttendance) == null;
        return new AttendanceRewardLogResponse { RewardItems = [.. day.Mailed.Select(goods => goods.Preview())], Date = day.MailedAt, Read = isKnown };
    }

    private static ReadAttendanceRewardLogResponse ReadLog(Call call)
    {
        call.Player.State<AttendanceDay>().HasSeenMailed = true;
        return new ReadAttendanceRewardLogResponse();
    }

    private static void MailWhatIsDue(Player player)
    {
        if (player.Call.Find<AttendanceDay>(player.Id) != null) AttendanceDays.Today(player);
    }
}
