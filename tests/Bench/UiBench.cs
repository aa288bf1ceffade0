using Game.Shell;
using QvEngine;
using QvEngine.Layouts;
using Showings;

namespace Bench;

/// <summary>The interface layer without drawing: copies of layouts and frames in which nothing happens.</summary>
internal static class UiBench
{
    private const int CopiesPerRound = 500;
    private const int FramesPerRound = 2000;

    public static void Run()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        LayoutLibrary.Register(typeof(Showing).Assembly);
        var page = LayoutLibrary.Load("Gallery/Buttons");
        Rounds.PrintHeader();
        Rounds.Measure($"copy of {Count(page.Template)} objects", "copy", () => Copy(page));
        page.Create();
        FrameLoop.Step();
        Rounds.Measure("page at rest", "frame", () => Rest(FramesPerRound));
    }

    private static int Copy(Layout page)
    {
        for (int i = 0; i < CopiesPerRound; i++) page.Create().DestroyNow();
        return CopiesPerRound;
    }

    private static int Rest(int frames)
    {
        for (int i = 0; i < frames; i++) FrameLoop.Step();
        return frames;
    }

    private static int Count(GameObject root)
    {
        int count = 1;
        foreach (var child in root.Children) count += Count(child);
        return count;
    }
}
