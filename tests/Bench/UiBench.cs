using System.Numerics;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Bench;

/// <summary>The interface layer without drawing: copies of layouts, scrolling lists and frames in which nothing happens.</summary>
internal static class UiBench
{
    private const int CopiesPerRound = 500;
    private const int FramesPerRound = 2000;

    public static void Run()
    {
        FrameLoop.Reset();
        LayoutLibrary.Open("content/Layouts");
        var page = LayoutLibrary.Load("Gallery/buttons");
        Rounds.PrintHeader();
        Rounds.Measure($"copy of {Count(page.Template)} objects", "copy", () => Copy(page));
        foreach (int rows in new[] { 20, 10_000, 1_000_000 })
        {
            var list = MakeList(rows);
            Rounds.Measure($"scroll {rows:N0} rows", "frame", () => Scroll(list));
            list.GameObject.DestroyNow();
        }

        page.Create();
        FrameLoop.Step();
        Rounds.Measure("page at rest", "frame", () => Rest(FramesPerRound));
    }

    private static int Copy(Layout page)
    {
        for (int i = 0; i < CopiesPerRound; i++) page.Create().DestroyNow();
        return CopiesPerRound;
    }

    private static ListView MakeList(int rows)
    {
        var list = LayoutLibrary.Read("""
            <List size="600 1000">
              <Image style="row" height="96" also="Button"><Image size="64" /><Text part="label" /><Button style="primary" text="Go" /></Image>
            </List>
            """).Create<ListView>();
        string[] texts = [.. Enumerable.Range(0, 100).Select(static i => $"Row {i}")];
        list.Init<Button>(rows, (row, index) => row.Text = texts[index % 100]);
        list.Refill();
        return list;
    }

    /// <summary>Half a row a frame, up and down, so that short lists always have somewhere to go.</summary>
    private static int Scroll(ListView list)
    {
        for (int i = 0; i < FramesPerRound; i++)
        {
            float way = i * 48f % 1600;
            list.Offset = new Vector2(0, way < 800 ? way : 1600 - way);
            FrameLoop.Step();
        }

        return FramesPerRound;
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
