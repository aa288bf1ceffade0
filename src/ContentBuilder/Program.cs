using System.Diagnostics;
using System.Globalization;
using ContentBuilder.Atlases;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Names;
using ContentBuilder.News;
using ContentBuilder.Posters;
using ContentBuilder.Scenes;
using QvEngine.Drawing;
using QvMetaTable;
using QvMetaTable.Base.MetaProviders;
using QvMetaTable.CsvSerializer;

namespace ContentBuilder;

/// <summary>Command line: <c>ContentBuilder [contentDir] [outDir]</c>, or <c>ContentBuilder --sheet DIR [atlas, picture or family of downloads ...]</c> to look at them,
/// or <c>ContentBuilder --figures DIR [name ...] [+animation ...]</c> to look at the figures, or <c>ContentBuilder --illustrations DIR [name ...]</c> to look at
/// the large pictures of heroes and their cut-ins, or <c>ContentBuilder --looks DIR [name ...]</c> to see whether a hero is the same person wherever it is drawn.</summary>
internal static class Program
{
    private static readonly TimeSpan OnTerminal = TimeSpan.FromSeconds(1), Elsewhere = TimeSpan.FromSeconds(30);

    private static async Task<int> Main(string[] args)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        // Without this Skia works with the least that any processor can do.
        SkiaPace.Choose();
        // Work that runs long makes the pool start ever more threads: hundreds of pictures would be painted at once and take all memory. Each needs about
        // 250 MB, and the compiler beside them a gigabyte. Containers often have many cores and little memory.
        int painters = (int)Math.Clamp(((GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20) - 1000) / 250, 1, Environment.ProcessorCount);
        // The most cannot be less than the least, which is one for each core.
        ThreadPool.SetMinThreads(painters, painters);
        ThreadPool.SetMaxThreads(painters, painters);
        string root = Repository.FindRoot(), own = Path.Combine(root, "content");
        switch (args)
        {
            case ["--sheet", var folder, .. var names]: SaveSheets(new ContentFolder(own), folder, names); return 0;
            case ["--figures", var folder, .. var names]: FigureSheet.Save(folder, new MoveBook(new ContentFolder(own).Files("Figures")), names); return 0;
            case ["--illustrations", var folder, .. var names]: Illustrations.AlbumSheet.Save(folder, names); return 0;
            case ["--looks", var folder, .. var names]: Illustrations.LookSheet.Save(folder, names); return 0;
        }

        // Every painter who looks for anybody by name would fail.
        if (Awakening.Strangers.FirstOrDefault() is { } stranger)
        {
            Console.Error.WriteLine($"src/ContentBuilder/Figures/Heroes: Awakening.cs dresses '{stranger}', and All in Roster.cs has no hero of that name");
            return 1;
        }

        var clock = Stopwatch.StartNew();
        string content = args.Length > 0 ? args[0] : own;
        if (!Directory.Exists(Path.Combine(content, "Tables")))
        {
            // Without any content it would throw away all that was painted.
            Console.Error.WriteLine($"There is no folder '{content}' with content.");
            return 1;
        }

        string target = args.Length > 1 ? args[1] : Path.Combine(root, "build", "package");

        BuildReport report;
        var builder = new Builder(content, target, Builder.AllSteps);
        bool isSeenLive = !Console.IsOutputRedirected;
        using (new ProgressLine(builder, Console.Out, isSeenLive, isSeenLive ? OnTerminal : Elsewhere)) report = builder.Run();
        foreach (string error in report.Errors) Console.Error.WriteLine(error);
        Console.WriteLine($"content: {report.Made} made, {report.Kept} unchanged, {report.Errors.Count} errors, {clock.Elapsed.TotalSeconds:0.0} s");
        if (report.Errors.Count > 0) return 1;
        // Said again by each build until nothing is missing: tools/prepare.sh looks at the file, too.
        string unfinished = Path.Combine(target, "unfinished.txt");
        string[]? findings = report.Made > 0 || IsOlderThanCode(unfinished) ? null : ReadIfThere(unfinished);
        if (findings == null)
        {
            // Whatever ends this build too early, the next one shall look again.
            File.Delete(unfinished);
            try
            {
                findings = [.. await WhatIsMissing(Path.Combine(target, "Tables"), new ContentFolder(content))];
            }
            catch (Exception fault)
            {
                Console.Error.WriteLine($"The game could not read its tables: {(fault is CsvParseErrorException or IOException ? fault.Message : fault)}");
                return 1;
            }

            // Another build may read it meanwhile.
            string part = $"{unfinished}.{Environment.ProcessId}";
            await File.WriteAllLinesAsync(part, findings);
            File.Move(part, unfinished, overwrite: true);
        }

        foreach (string finding in findings) Console.Error.WriteLine(finding);
        return 0;
    }

    private static void SaveSheets(ContentFolder content, string folder, string[] names)
    {
        Directory.CreateDirectory(folder);
        Parallel.ForEach(AtlasBook.All.Where(atlas => IsAsked(atlas.Name)), atlas => ContactSheet.Save(atlas, folder));
        Parallel.ForEach(PictureBook.With(content).Where(picture => IsAsked(picture.Name)), picture => PictureWriter.Save(picture, folder));
        var downloads = DownloadBook.All.Concat(NewsBook.Read(Path.Combine(content.Root, NewsBook.Source)).Banners);
        Parallel.ForEach(downloads.Where(download => IsAsked(download.Family) || IsAsked(download.Picture.Name)), download => download.Save(folder));

        bool IsAsked(string name) => names.Length == 0 || names.Contains(name);
    }

    /// <summary>The content is compared with the code too: with the kinds of event that requests know, for one.</summary>
    private static bool IsOlderThanCode(string file)
    {
        var written = File.GetLastWriteTimeUtc(file);
        return Directory.EnumerateFiles(AppContext.BaseDirectory, "*.dll").Any(code => File.GetLastWriteTimeUtc(code) > written);
    }

    private static string[]? ReadIfThere(string file)
    {
        try { return File.ReadAllLines(file); }
        catch (FileNotFoundException) { return null; }
    }

    /// <summary>First what is named and does not exist. What the tables ask of each other would only repeat it.</summary>
    private static async Task<IEnumerable<string>> WhatIsMissing(string tables, ContentFolder content)
    {
        var files = new LocalMetaFileProvider(tables);
        var names = await NameCheck.Run(files, content);
        return names.Count > 0 ? NameCheck.InShort(names) : await MetaTableCheck.Run(files, new LocalMetaFileProvider(Path.Combine(tables, "BuiltIn")));
    }
}
