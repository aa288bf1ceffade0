using System.Diagnostics;
using Game.Shell;

namespace Bench;

/// <summary>Runs a benchmark with the game as players have it, compiled ahead: otherwise what happens for the first time measures the compiler.</summary>
internal static class CompiledGame
{
    private static string? _copy;

    public static void Run(params string[] arguments)
    {
        using var process = Process.Start(Prepare(arguments))!;
        process.WaitForExit();
    }

    /// <summary>The same, for whoever starts it and reads what it says.</summary>
    public static ProcessStartInfo Prepare(params string[] arguments) => new("dotnet", [_copy ??= Copy(), .. arguments]);

    /// <summary>Puts this program beside the game.</summary>
    private static string Copy()
    {
        string build = Path.Combine(ContentPackage.Folder, ".."), folder = Directory.CreateDirectory(Path.Combine(build, "game-bench")).FullName;
        foreach (string file in Directory.GetFiles(Path.Combine(build, "game"))) Add(file);
        string own = typeof(CompiledGame).Assembly.Location;
        Add(Path.ChangeExtension(own, "runtimeconfig.json"));
        return Add(own);

        string Add(string file)
        {
            string copy = Path.Combine(folder, Path.GetFileName(file));
            File.Copy(file, copy, overwrite: true);
            return copy;
        }
    }
}
