using System.Diagnostics;

namespace App.Tests;

public sealed class TerminalTest
{
    /// <summary>The terminal may have been closed, or the disk that keeps the lines may be full.</summary>
    [Theory]
    [InlineData(">/dev/full 2>&1")]
    [InlineData("</dev/null >&0 2>&0")]         // can only be read
    public async Task The_game_goes_on_when_nobody_takes_what_it_prints(string outputs)
    {
        using Process process = Process.Start("sh", ["-c", $"exec dotnet \"$0\" --open popup:SettingLanguage --picture /dev/null {outputs}", RunningProgram.Built]);
        await process.WaitForExitAsync().WaitAsync(TimeSpan.FromMinutes(2));
        Assert.Equal(0, process.ExitCode);
    }
}
