using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace QvEngine.Tests.Widgets;

public class GalleryTests : EngineTest
{
    private static readonly string Root = FindRoot();

    [Fact]
    public void Every_gallery_page_can_be_read_and_drawn()
    {
        if (Directory.Exists($"{Root}/build/package")) Resources.Use($"{Root}/build/package");
        LayoutLibrary.Open($"{Root}/content/Layouts");
        Assert.Empty(LayoutLibrary.CheckAll());
        foreach (string file in Directory.EnumerateFiles($"{Root}/content/Layouts/Gallery", "*.xml"))
        {
            string name = Path.GetFileNameWithoutExtension(file);
            var page = LayoutLibrary.Load($"Gallery/{name}").Create();
            foreach (var list in Lists(page))
            {
                list.Init<Button>(1000, static (row, index) => row.Text = $"Gift {index + 1}");
                list.Refill();
            }

            Step(3);
            if (Environment.GetEnvironmentVariable("QV_PICTURES") is { } folder) Snapshot.Save($"{folder}/{name}.png");
            page.DestroyNow();
        }

        Assert.Empty(Errors);
    }

    private static List<ListView> Lists(GameObject page)
    {
        var lists = new List<ListView>();
        page.GetAllInChildren(lists);
        return lists;
    }

    private static string FindRoot()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Qv.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
