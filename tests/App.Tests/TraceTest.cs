using System.Diagnostics;

namespace App.Tests;

/// <summary>Whoever only looks at a screen finds their own save as it was.</summary>
public sealed class TraceTest : IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("home-test").FullName;

    [Theory]
    [InlineData("--texts --open popup:SettingLanguage", false)]
    [InlineData("--texts --open popup:SettingLanguage --data HOME/chosen", true)]
    public async Task What_is_opened_by_name_keeps_only_what_it_is_told_to(string options, bool isKept)
    {
        var start = new ProcessStartInfo("dotnet", [RunningProgram.Built, .. options.Split(' ').Select(part => part.Replace("HOME", _home, StringComparison.Ordinal))]);
        start.Environment["HOME"] = _home;
        start.Environment.Remove("XDG_DATA_HOME");
        using Process process = Process.Start(start)!;
        await process.WaitForExitAsync().WaitAsync(TimeSpan.FromMinutes(2));
        Assert.Equal((0, isKept), (process.ExitCode, Directory.EnumerateFiles(_home, "preferences.json", SearchOption.AllDirectories).Any()));
    }

    public void Dispose() => Directory.Delete(_home, recursive: true);
}
