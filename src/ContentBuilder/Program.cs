using System.Diagnostics;
using System.Globalization;

namespace ContentBuilder;

/// <summary>Command line: <c>ContentBuilder [contentDir] [outDir]</c>.</summary>
internal static class Program
{
    private static int Main(string[] args)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        var clock = Stopwatch.StartNew();
        string root = Repository.FindRoot();
        string content = args.Length > 0 ? args[0] : Path.Combine(root, "content");
        string target = args.Length > 1 ? args[1] : Path.Combine(root, "build", "package");

        var report = new Builder(content, target, Builder.AllSteps).Run();
        foreach (string error in report.Errors) Console.Error.WriteLine(error);
        Console.WriteLine($"content: {report.Made} made, {report.Kept} unchanged, {report.Errors.Count} errors, {clock.Elapsed.TotalSeconds:0.0} s");
        return report.Errors.Count == 0 ? 0 : 1;
    }
}
