using System.Diagnostics;
using QvEngine;
using QvEngine.Drawing;
using Showings;

namespace Game.Tests;

public class LayoutWatchTests : PackageTest
{
    [Fact]
    public void A_saved_layout_is_on_the_screen_at_once_and_a_broken_one_changes_nothing()
    {
        string folder = Directory.CreateTempSubdirectory("layouts").FullName, file = Path.Combine(folder, "Page.xml");
        File.WriteAllText(file, "<Group><Text text=\"one\" /></Group>");
        using (new LayoutWatch(folder))
        {
            Assert.True(Showing.TryOpen("Page", out string problem), problem);
            Save("<Group><Text text=\"two\" /></Group>", () => Shown() == "two");
            Save("<Group><Text text=", () => Errors.Count > 0);
            Assert.Equal("two", Shown());
            Save("<Group><Text text=\"three\" /></Group>", () => Shown() == "three");
        }

        Directory.Delete(folder, true);

        void Save(string xml, Func<bool> isSeen)
        {
            File.WriteAllText(file, xml);
            var clock = Stopwatch.StartNew();
            while (!isSeen())
            {
                Assert.True(clock.Elapsed < Patience.Long, "the change was not seen");
                FrameLoop.Step();
                Thread.Yield();
            }
        }
    }

    private static string Shown() => Scenes.Find<Text>()!.Value;
}
