using LocalServer.Guild.Attendance;
using LocalServer.Postbox;
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using static QvApiModels.ErrorCodes.QvErrorCode;

namespace LocalServer.Tests.Guild;

/// <summary>The daily puzzle, played with the moves that the board hints at.</summary>
public sealed class GuildAttendanceTests
{
    [Fact]
    public async Task A_finished_day_pays_every_step_reached_once()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewMember();
        AttendanceSeedResponse day = await OpenKnownBoard(player);
        PuzzlePlayer puzzle = BoardOf(day);
        AttendanceStepResponse state;
        do
        {
            await player.Refused(ECG_GUILD_ATTENDANCE_REMAIN_MOVE_COUNT, GuildApi.GetAttendanceReward, new AttendanceRewardRequest());
            puzzle.PlayTurn();
            state = await player.Send(GuildApi.MarkAttendanceStep, Report(day, puzzle.Steps));
            Assert.Equal(puzzle.DestroyedBlocks, state.BlockCount);
        }
        while (state.RemainCount > 0);

        AttendanceSeedResponse reopened = await player.Ask(GuildApi.GetAttendanceSeed);
        Assert.Equal((day.Seed, 10, puzzle.Steps.Count), (reopened.Seed, reopened.RemainCount, reopened.Steps!.Count));
        puzzle.PlayTurn();
        await player.Refused(ECG_GUILD_ATTENDACE_BLOCK_COUNT_MISMATCH, GuildApi.MarkAttendanceStep, Report(day, puzzle.Steps));

        await player.Send(GuildApi.GetAttendanceReward, new AttendanceRewardRequest());
        await player.Refused(ECG_GUILD_ATTENDANCE_ALREADY_REWARDED, GuildApi.GetAttendanceReward, new AttendanceRewardRequest());
        Assert.Equal(state.BlockCount switch { < 60 => 10, < 120 => 25, < 200 => 40, _ => 60 }, player.Holds(GuildSteps.GuildCoins));
        Assert.True((await player.Lobby()).GuildAttendance!.IsRewarded);
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.False((await player.Lobby()).GuildAttendance!.IsRewarded);
        Assert.Empty((await player.Ask(GuildApi.GetAttendanceRewardLog)).RewardItems!);
    }

    [Fact]
    public async Task A_changed_log_is_refused_and_an_unfinished_day_is_paid_by_mail()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewMember();
        AttendanceSeedResponse day = await OpenKnownBoard(player);
        PuzzlePlayer puzzle = BoardOf(day);
        for (int turn = 0; turn < 5; turn++) puzzle.PlayTurn();
        List<InGameStep> four = puzzle.Steps[..4];
        int blocks = (await player.Send(GuildApi.MarkAttendanceStep, Report(day, four))).BlockCount;

        AttendanceStepRequest boasting = Report(day, puzzle.Steps), otherSeed = Report(day, puzzle.Steps), hollow = Report(day, four);
        boasting.Log!.BlockDestroyCount++;
        otherSeed.Log!.Seed++;
        hollow.Log!.Steps!.Add(null!);
        await player.Refused(ECG_GUILD_ATTENDANCE_NOT_EXIST, GuildApi.MarkAttendanceStep, otherSeed);
        await player.Refused(ECG_GUILD_ATTENDANCE_NOT_EXIST, GuildApi.MarkAttendanceStep, new AttendanceStepRequest());
        AttendanceStepRequest takenBack = Report(day, [.. four[..3], new InGameStep { CommandType = InputCommandType.SwapBlock, Value1 = 1, Value2 = 1 }]);
        foreach (AttendanceStepRequest wrong in new[] { boasting, hollow, takenBack })
            await player.Refused(ECG_GUILD_ATTENDACE_BLOCK_COUNT_MISMATCH, GuildApi.MarkAttendanceStep, wrong);
        Assert.Equal(blocks, (await player.Send(GuildApi.MarkAttendanceStep, Report(day, four[..2]))).BlockCount);

        server.Clock.Advance(TimeSpan.FromDays(1));
        AttendanceRewardLogResponse log = await player.Ask(GuildApi.GetAttendanceRewardLog);
        Assert.True(log is { Read: false, RewardItems: [{ MetaId: GuildSteps.GuildCoins }, ..] });
        await player.Ask(GuildApi.ReadAttendanceRewardLog);
        Assert.True((await player.Ask(GuildApi.GetAttendanceRewardLog)).Read);
        Assert.Single(player.Look(inside => inside.State<MailState>().Letters), letter => letter.TemplateId == 5001);

        // Whoever has emptied the letter needs no word of it either.
        player.Arrange(inside => inside.State<AttendanceDay>().HasSeenMailed = false);
        Assert.False((await player.Ask(GuildApi.GetAttendanceRewardLog)).Read);
        await player.Ask(PostboxApi.ReceiveMany);
        Assert.True((await player.Ask(GuildApi.GetAttendanceRewardLog)).Read);
        Assert.Empty((await player.Ask(GuildApi.GetAttendanceSeed)).Steps!);
    }

    private static Task<AttendanceSeedResponse> OpenKnownBoard(TestPlayer player)
    {
        player.Arrange(inside => AttendanceDays.Today(inside).Seed = 7);
        return player.Ask(GuildApi.GetAttendanceSeed);
    }

    private static PuzzlePlayer BoardOf(AttendanceSeedResponse day)
    {
        var puzzle = new PuzzlePlayer();
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y);
        settings.FillInitialBoardSpecialMatchPossibleBlokcs = true;
        puzzle.SettingIngame(settings, day.Seed);
        return puzzle;
    }

    private static AttendanceStepRequest Report(AttendanceSeedResponse day, List<InGameStep> steps)
    {
        int blocks = new GuildAttendanceSimulator().SimulateAndGetResult(day.Seed, day.RemainCount, steps).DestroyBlocks;
        return new AttendanceStepRequest { Log = new InGameVerificationLog { Seed = day.Seed, Steps = [.. steps], BlockDestroyCount = blocks } };
    }
}
