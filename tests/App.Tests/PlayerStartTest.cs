using System.Diagnostics;

namespace App.Tests;

/// <summary>The program as players start it: with its own loop and the server inside. Only window and sound are missing, so that nobody is disturbed.</summary>
public sealed class PlayerStartTest : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("start-test").FullName;

    [Fact]
    public async Task The_first_film_begins_and_the_game_ends_in_good_order_when_it_is_told_to()
    {
        var start = new ProcessStartInfo("dotnet", [RunningProgram.Built, "--data", _data]) { Environment = { ["SDL_VIDEO_DRIVER"] = "dummy", ["SDL_AUDIO_DRIVER"] = "dummy" } };
        using Process game = Process.Start(start)!;
        try
        {
            Assert.True(SpinWait.SpinUntil(() => game.HasExited || HasBegun(), Patience.Long));
            using Process _ = Process.Start("sh", ["-c", $"kill -TERM {game.Id}"]);
            await game.WaitForExitAsync().WaitAsync(Patience.Long);
            Assert.Equal((0, true), (game.ExitCode, HasBegun()));
        }
        finally
        {
            game.Kill();
        }
    }

    public void Dispose() => Directory.Delete(_data, recursive: true);

    private bool HasBegun() => Directory.EnumerateFiles(_data, "services.log").Any(static log => File.ReadAllText(log).Contains("ts2_intro_begin", StringComparison.Ordinal));
}
