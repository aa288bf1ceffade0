using System.Text.Json;
using QvApiModels.Guild;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QvEngine;
using QvEngine.Input;
using QvEngine.Storage;
using Showings;
using Showings.Practice;
using Tests.Shared.Play;

namespace Game.Tests.Views;

public class GuildAttendanceReplayTests : FreshEngine
{
    [Fact]
    public void A_recorded_day_is_played_again_tap_by_tap_and_counts_as_the_server_does()
    {
        const uint Seed = 7;
        const int Moves = 8;
        var steps = GuildDay.Record(Seed, 6);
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
}
