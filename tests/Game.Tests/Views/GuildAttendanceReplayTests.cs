using System.Text.Json;
using QvApiModels.Guild;
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Input;
using QvEngine.Storage;
using Showings;
using Showings.Practice;

namespace Game.Tests.Views;

public class GuildAttendanceReplayTests : FreshEngine
{
    [Fact]
    public void A_recorded_day_is_played_again_tap_by_tap_and_counts_as_the_server_does()
    {
        const uint Seed = 7;
        const int Moves = 8;
        var steps = Record(Seed, 6);
        string file = PlayerFiles.PathOf("day.json");
        File.WriteAllText(file, JsonSerializer.Serialize(new AttendanceSeedResponse { Seed = Seed, Steps = steps, RemainCount = Moves }));
        Assert.True(Showing.TryOpen($"attendance:{file}", out string problem), problem);

        var scene = Scenes.Find<GuildAttendanceReplayScene>()!;
        var server = new GuildAttendanceSimulator().SimulateAndGetResult(Seed, Moves, steps);
        for (int frame = 0; (scene.DestroyCount, scene.RemainCount) != (server.DestroyBlocks, server.RemainCount); frame++)
        {
            Assert.True(frame < 60 * 60, $"{scene.DestroyCount} and {scene.RemainCount}, but the server has {server}.");
            if (ScreenSearch.Find("_btnPlay", out _) is { } play && play != null) Finger.Tap(play.Transform.ToWorld(play.Transform.Rect.Center));
            FrameLoop.Step();
        }
    }

    private static List<InGameStep> Record(uint seed, int turns)
    {
        var steps = new List<InGameStep>();
        var puzzle = new QvVeriifyPuzzleSystem();
        puzzle.SettingIngame(GuildAttendanceRules.CreateBoard(), seed);
        using var driver = new PuzzleTurnDriver(puzzle);
        puzzle.MessageDelivery.RegistReceiver<QVMsgExecutedUserCommandData>(command => steps.Add(
            new InGameStep { CommandType = (InputCommandType)command.CommandType, Value1 = command.Value1, Value2 = command.Value2, Value3 = command.Value3 }));
        driver.StartTurn();
        while (steps.Count < turns)
        {
            puzzle.UpdateAtOnce();
            if (puzzle.IsWaitingForInput) TryAll(puzzle, steps);
        }

        puzzle.Release();
        return steps;
    }

    /// <summary>The board's own choice of a move would draw on its dice, and a replay makes none.</summary>
    private static void TryAll(QVPuzzleSystem puzzle, List<InGameStep> steps)
    {
        int before = steps.Count;
        uint[] ids = [.. puzzle.Board.BlockList.ToArray().Select(static block => block.GetID())];
        foreach (uint one in ids)
            foreach (uint other in ids)
            {
                puzzle.Repeat(new InGameStep { CommandType = InputCommandType.SwapBlock, Value1 = one, Value2 = other });
                puzzle.MessageDelivery.SendImmediateOnAllList();
                if (steps.Count > before) return;
            }
    }
}
